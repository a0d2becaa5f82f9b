/*
 * Builds one child's tile from the record and the pictures already read for it. The record's
 * picture_path decides between asking for a photo and showing minutes, while the images themselves
 * only decide what is drawn. The base class lays out picture and caption, and the constructor then
 * adds a line of text and, where there is one, a corner picture.
 */
using Tembra.App.Core.Widgets;
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Dashboard;

/// <summary>A child on the dashboard: photo, avatar and minutes played, or else the request for a photo.</summary>
internal sealed class ChildTile : BoardTile
{
    private const float PhotoSide = 128;
    private const float CornerSide = 48;
    private const int SecondsInMinute = 60;

    public ChildTile(Child child, ChildPictures pictures)
        : base(
            child.id,
            child.getName(),
            pictures.Photo is { } photo ? Sprite.FromImage("photo", photo) : StandIns.Child,
            PhotoSide
        )
    {
        var hasPhoto = child.picture_path != "";
        var lines = Caption.Parent!;
        lines.Add(
            new Column
            {
                Grow = 1,
                Justify = Align.End,
                Children =
                [
                    new Label("Add a photo", TypeScale.Small.In(Shades.Warning).Centered().WithMarkup())
                    {
                        Name = "Txt_FeatureName1",
                    },
                ],
            }
        );
        // The play time is in seconds, so 300 gives "5 minutes".
        if (hasPhoto)
            new NameImageItem(this).FeatureText1 = child.play_time / SecondsInMinute + " minutes";

        // A missing photo comes first, so the camera badge shows even if there is an avatar. With
        // a photo but no avatar image, the corner stays empty.
        Image? corner =
            !hasPhoto ? new Badge(Icons.Camera, Tone.Warning, CornerSide)
            : pictures.Avatar is not { } avatar ? null
            : new Image(Sprite.FromImage("avatar", avatar))
            {
                Width = CornerSide,
                Height = CornerSide,
                Radius = CornerSide / 2,
                Fit = ImageFit.Cover,
                Background = new Box(Shades.Surface, Space.Round),
            };
        if (corner is null)
            return;
        (corner.Anchor, corner.Offset) = (Anchor.BottomRight, new(Space.Tiny, Space.Tiny));
        Picture.Add(corner);
    }
}
