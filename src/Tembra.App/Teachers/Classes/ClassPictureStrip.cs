using Tembra.App.Core.Widgets;
using Tembra.App.Screens.Pages;
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Classes;

/// <summary>The pictures that a class can take, a few at a time, with arrows to see the others.</summary>
internal sealed class ClassPictureStrip : Column
{
    private const int InView = 6;
    private const float PictureSide = 74;
    private const string Placeholder = "class_image_missing";

    private readonly ChoiceRow toggleGroupClassImage = new() { Name = "Class picture", Grow = 1 };
    private readonly Button leftArrow;
    private readonly Button rightArrow;
    private List<ClassroomImage> offered = [];
    private int firstInView;

    /// <param name="preview">Is given each picture as it is chosen.</param>
    public ClassPictureStrip(Action<Sprite> preview)
    {
        leftArrow = new IconButton("Earlier pictures", Icons.Back) { Focusable = false, Clicked = OnClickLeftArrow };
        rightArrow = new IconButton("More pictures", Icons.Forward) { Focusable = false, Clicked = OnClickRightArrow };
        toggleGroupClassImage.Changed = () =>
        {
            var index = toggleGroupClassImage.currentIndex;
            ScrollTo(Math.Clamp(firstInView, index - InView + 1, index));
            preview(Chosen is null ? StandIns.Class : CachedPicture.Of(Chosen));
        };
        Gap = Space.Small;
        Children =
        [
            new Label("Class picture", TypeScale.Label),
            new Row { Gap = Space.Small, Children = [leftArrow, toggleGroupClassImage, rightArrow] },
        ];
    }

    public ClassroomImage? Chosen => offered.ElementAtOrDefault(toggleGroupClassImage.currentIndex);

    private int Range => Math.Max(0, offered.Count - InView);

    private int HalfRange => (Range + 1) / 2;

    /// <summary>
    /// Children know their class by its picture, so those of the school's other classes are left out.
    /// </summary>
    /// <param name="ownId">The picture that the class has now, or 0.</param>
    public void _attachClassroomImage(List<ClassRoom> classesOfSchool, int ownId)
    {
        var catalogue = (dataController.masterClassCollection?.classroomImages ?? []).FindAll(picture =>
            !picture.url.Contains(Placeholder, StringComparison.OrdinalIgnoreCase)
        );
        var free = catalogue.FindAll(picture =>
            picture.id == ownId || !classesOfSchool.Exists(room => room.classroom_image_id == picture.id)
        );

        // A class without a picture would keep the whole account from playing.
        offered = free.Count > 0 ? free : catalogue;
        toggleGroupClassImage.Choices = offered.ConvertAll(Item);
        toggleGroupClassImage.currentIndex = Math.Max(0, offered.FindIndex(picture => picture.id == ownId));
    }

    /// <summary>The picture lies on a plate, which shows through its clear parts.</summary>
    private static Toggle Item(ClassroomImage picture)
    {
        var item = new Toggle
        {
            Name = $"{picture.id}",
            Look = Looks.Quiet,
            OnLook = Looks.Chosen,
            Padding = Space.Small,
            Children =
            [
                new Stack { Background = new Box(Shades.Hover, Space.Small) },
                new Image(StandIns.Class)
                {
                    Width = PictureSide,
                    Height = PictureSide,
                    Fit = ImageFit.Cover,
                    Radius = Space.Small,
                },
            ],
        };
        new ClassPhotoItem(item).ChildImage = CachedPicture.Of(picture);
        return item;
    }

    private void OnClickLeftArrow() => ScrollTo(firstInView - HalfRange);

    private void OnClickRightArrow() => ScrollTo(firstInView + HalfRange);

    private void ScrollTo(int first)
    {
        firstInView = Math.Clamp(first, 0, Range);
        foreach (var (place, toggle) in toggleGroupClassImage.Choices.Index())
            toggle.Visible = place >= firstInView && place < firstInView + InView;
        (leftArrow.Interactable, rightArrow.Interactable) = (firstInView > 0, firstInView < Range);
    }
}
