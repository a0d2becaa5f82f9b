using SkiaSharp;
using Tembra.Art.Sketching;

namespace Tembra.Art.Things;

/// <summary>
/// Something an answer sits on: a card, a lily pad, a balloon. Its face is the light area left for the answer.
/// </summary>
public sealed class Holder
{
    private readonly SKRect face;

    /// <param name="face">In the pixels of the drawing: about its middle, with y down.</param>
    public Holder(
        string name,
        float width,
        float height,
        SKRect face,
        Action<Sketch> draw,
        Posture posture = Posture.Stands
    )
        : this(Composed.Drawn(name, width, height, draw, posture), face) { }

    /// <summary>Makes a holder of any picture.</summary>
    public Holder(Sprite picture, SKRect face)
    {
        Sprite = picture;
        this.face = face;
    }

    /// <summary>The holder with nothing on it.</summary>
    public Sprite Sprite { get; }

    /// <summary>Flat like a picture, so that it hangs on a wall or stands on posts when it shows a question.</summary>
    public bool IsFlat { get; init; }

    /// <summary>Where the middle of an answer goes, in units from the holder's own middle.</summary>
    public Vector2 FaceCenter => new Vector2(face.MidX, -face.MidY) / Screen.PixelsPerUnit;

    /// <summary>The room for an answer, in units.</summary>
    public Vector2 FaceSize => new Vector2(face.Width, face.Height) / Screen.PixelsPerUnit;

    public static implicit operator Sprite(Holder holder) => holder.Sprite;

    /// <summary>The scale at which a picture, as an object of its own, fills the face.</summary>
    public float ScaleToFit(Sprite picture) =>
        Math.Min(face.Width / picture.PixelSize.X, face.Height / picture.PixelSize.Y);

    /// <summary>Holder and picture as one sprite.</summary>
    public Sprite With(Sprite picture) => With(picture.Name, canvas => canvas.DrawFitted(picture, face));

    /// <summary>The holder with a letter, word or sum written on it.</summary>
    public Sprite With(string text) => With($"'{text}'", canvas => canvas.DrawFitted(text, face));

    public Sprite With(int number) => With($"{number}");

    private Sprite With(string answer, Action<SKCanvas> drawAnswer)
    {
        var size = Sprite.PixelSize;
        return Composed.Painted(
            $"{Sprite.Name} with {answer}",
            size.X,
            size.Y,
            canvas =>
            {
                Sprite.Draw(canvas, Composed.Around(0, 0, size.X, size.Y));
                drawAnswer(canvas);
            },
            Sprite.Posture
        );
    }
}
