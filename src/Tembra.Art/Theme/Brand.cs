/*
 * Paints two sprites: a logo of tilted, coloured letters and a backdrop of two hills under a pale
 * fade. The logo is built in three passes over the same letters, each laid out alike but with its
 * own outline, colour and drop, so that the passes line up. The backdrop shares nothing with it.
 */
using SkiaSharp;
using Tembra.Art.Sketching;
using Tembra.Art.Type;
using Tembra.Engine.Drawing.Text;

namespace Tembra.Art.Theme;

/// <summary>The product's name in its own letters, and the quiet landscape behind the adults' screens.</summary>
public static class Brand
{
    private const string Name = "Tembra";
    private const float LetterSize = 150;
    private const float Rim = 11;
    private const float Drop = 6;
    private const float EyeDrop = 14;
    private const float LogoWidth = 640;
    private const float LogoHeight = 180;

    /// <summary>
    /// One entry for each letter of Name, in order: a seventh would make the slice in PaintLetters
    /// throw, and a missing one would leave its letter out. A negative lift raises the letter.
    /// </summary>
    private static readonly (string Ink, float Tilt, float Lift)[] Letters =
    [
        ("#F0524F", -5, 0),
        ("#F7941D", 3, -3),
        ("#2FA84F", -2, 2),
        ("#1F9BDE", 3, -2),
        ("#8E5BD9", -3, 2),
        ("#EC5FA3", 4, -2),
    ];

    public static readonly Sprite Logo = Sprite.Painted("logo", LogoWidth, LogoHeight, PaintLogo);

    public static readonly Sprite Backdrop = Sprite.Painted(
        "adults' backdrop",
        Screen.Width,
        Screen.Height,
        canvas => PaintBackdrop(new Sketch(canvas))
    );

    private static void PaintLogo(SKCanvas canvas)
    {
        var style = new TextStyle(Fonts.InterfaceBold, LetterSize, Color.White);
        var shadow = Color.Hex("#C9D6E2");
        // Back to front: the shadow's rim, the rim over it, then the bare letters, which would be
        // hidden if drawn sooner.
        PaintLetters(canvas, style with { Outline = Rim, OutlineColor = shadow }, Drop, _ => shadow);
        PaintLetters(canvas, style with { Outline = Rim }, 0, _ => Color.White);
        PaintLetters(canvas, style, 0, Color.Hex);
    }

    private static void PaintLetters(SKCanvas canvas, TextStyle style, float drop, Func<string, Color> colorOf)
    {
        const float Tracking = 7;
        using var word = new TextLayout(Name, style);
        // Six letters have five gaps, so tracking adds 35 to the width that is centred.
        var left = (LogoWidth - word.Size.X - Tracking * (Name.Length - 1)) / 2;
        foreach (var (i, (ink, tilt, lift)) in Letters.Index())
        {
            using var letter = new TextLayout(Name[i..(i + 1)], style);
            canvas.Save();
            // The origin moves to the letter's middle, so it tilts about itself. The second
            // letter's is at 90 - 3 = 87, or 93 in the shadow.
            canvas.Translate(left + word.CaretAt(i) + i * Tracking + letter.Size.X / 2, LogoHeight / 2 + lift + drop);
            canvas.RotateDegrees(tilt);
            if (style.Outline > 0)
                FillEye(canvas, style.OutlineColor);
            letter.Draw(canvas, -letter.Size.X / 2, -letter.Size.Y / 2, colorOf(ink));
            canvas.Restore();
        }
    }

    /// <summary>The rim leaves a speck open in the round letters, all of which have their eye in the middle.</summary>
    private static void FillEye(SKCanvas canvas, Color color)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        canvas.DrawCircle(0, EyeDrop, Rim, paint);
    }

    private static void PaintBackdrop(Sketch s)
    {
        s.Fade(Forms.Box(0, 0, Screen.Width, Screen.Height), 0xE4F2F8, 0xF3F8F5, 0xF3F7F4);
        // Both hills are plotted for 1280 by 800 and do not follow Screen; the second overlaps the
        // first.
        s.Flat(Forms.Curve("M0 650Q220 570 520 660T1280 610V800H0Z"), 0xE3F1E6);
        s.Flat(Forms.Curve("M0 720Q330 670 680 712T1280 690V800H0Z"), 0xD8ECDD);
    }
}
