/*
 * Shrinks the button to nine tenths while it is pressed, and brings it back to full size when the
 * press ends in a release or a cancel.
 */
using Tembra.Engine.UI;

namespace Tembra.App.Avatars;

/// <summary>A button for a child: a picture that gives under the finger.</summary>
public class PictureButton : Button
{
    private const float PressedScale = 0.9f;
    private const double PressTime = 0.08;

    /// <summary>
    /// Without a height the button is square, and the corner radius of half its width makes the
    /// background a circle.
    /// </summary>
    public PictureButton(string name, Sprite? picture, float width, float? height = null)
    {
        (Name, Width, Height, Background) = (name, width, height ?? width, new Box(Color.Clear, width / 2));
        Picture = Add(new Image(picture));
    }

    public Image Picture { get; }

    protected override void OnPointerDown(Vector2 point) => Owner.ScaleTo(PressedScale, PressTime);

    protected override void OnRelease()
    {
        base.OnRelease();
        Swell();
    }

    protected override void OnCancel()
    {
        base.OnCancel();
        Swell();
    }

    private void Swell() => Owner.ScaleTo(1, PressTime);
}
