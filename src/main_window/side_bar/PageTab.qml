import Ostrane.MainWindow
import Ostrane.Shell

// The way to a page.
SideBarTab {
    required property int page

    isSelected: AppNavigationViewModel.currentPage === page
    onTapped: AppPagesNavigation.onPageTap(page)
}
