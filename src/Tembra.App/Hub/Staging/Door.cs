using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Journey;
using Tembra.Art.Sketching;

namespace Tembra.App.Hub.Staging;

/// <summary>A door that shows the icon of the game behind it.</summary>
public sealed class Door : Touchable
{
    private const float Window = Doors.PictureSize / Screen.PixelsPerUnit;
    private const double FadeInTime = 0.3;
    private static readonly Ink[] Colors = [Paints.Cherry, Paints.Cobalt, Paints.Mint, Paints.Lilac];

    private readonly RoundedPicture picture;

    private Door(RoundedPicture picture) => this.picture = picture;

    public Sprite? Icon { get; private set; }

    public Vector2 Middle => picture.Frame.Position;

    /// <summary>
    /// A row of doors of one kind about the middle of the stage, standing at the height <paramref name="y"/>.
    /// </summary>
    public static Door[] Row(HubStage stage, Zone zone, Action<Sketch, Ink> draw, float y, float spacing)
    {
        var count = WorldOfTembraManager.DoorsOf(zone);
        return [.. Enumerable.Range(0, count).Select(Make)];

        Door Make(int index)
        {
            var sprite = Drawn.Sprite("Door", s => draw(s, Colors[index]));
            var door = stage.Picture(
                $"Door {index + 1}",
                sprite,
                Screen.Width / 2f + spacing * (index - (count - 1) / 2f),
                y
            );
            door.Add(
                new Animator { States = new AnimationSet(PropMoves.Beckoning(index, count)).With(PropMoves.Nudge) }
            );
            var picture = new RoundedPicture(door, Drawn.Step(0, -Doors.PictureHeight), Window, Window * 0.14f);
            var width = (spacing - 24) / Screen.PixelsPerUnit;
            return stage.Touch(door, new(new(-width / 2, 0), new(width / 2, 3)), new Door(picture));
        }
    }

    /// <summary>Without an icon the door keeps what it shows.</summary>
    public void Show(Sprite? icon)
    {
        if (icon is not null)
            picture.Show(Icon = icon);
    }

    public void HidePicture() => picture.Frame.Opacity = 0;

    public void FadeInPicture() => picture.Frame.FadeTo(1, FadeInTime);
}
