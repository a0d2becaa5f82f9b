/*
 * Shows a teacher's schools as a board of tiles and reports the id of the one that is clicked.
 * Offer is the way in: it fills the overlay's shared window, shows it and sets the focus, in that
 * order, because the first tile exists only after Initialize.
 */
using Tembra.App.Screens.Pages;
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers;

/// <summary>The window in which a teacher of several schools chooses the one to work in.</summary>
public sealed class ChangeSchoolController : Dialog
{
    private const int maxLenGridHorizontal = 3;

    private readonly TileBoard parentObj = new(maxLenGridHorizontal) { WrapsUpAndDown = true };

    public ChangeSchoolController()
        : base("Choose a School", width: 760)
    {
        parentObj.scrollArea.MaxHeight = 520;
        Body.Children = [parentObj];
        Buttons.Visible = false;
    }

    /// <summary>Opens the overlay's window, which closes again when a school has been chosen.</summary>
    public static void Offer(List<int> schools, Action<int> selectSchool)
    {
        var overlay = overlayController!;
        overlay
            .GetSchoolChangeUI()
            .Initialize(
                schools,
                id =>
                {
                    // The window is closed before selectSchool runs, so the choice takes effect
                    // with the window out of the way.
                    overlay.SetSchoolChange(false);
                    selectSchool(id);
                }
            );
        overlay.SetSchoolChange(true);
        overlay.GetSchoolChangeUI().OnEnterClickOnSchoolImages();
    }

    /// <summary>
    /// Ids for which the user has no school are left out: of 4 and 9 with 9 unknown, only 4 gets a
    /// tile. Without a user the board stays empty.
    /// </summary>
    public void Initialize(List<int> schools, Action<int> action) =>
        parentObj.Fill(
            schools
                .Select(id => dataController.user?.getSchool(id))
                .OfType<School>()
                .Select(school => new BoardTile(school.school_id, school.school_name, CachedPicture.Of(school), 160)
                {
                    Clicked = () => action(school.school_id),
                })
        );

    public void OnEnterClickOnSchoolImages() => Focus.Select(parentObj.First);
}
