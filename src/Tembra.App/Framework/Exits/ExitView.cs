/*
 * Lays out both buttons through one helper: a root that takes touches and holds the sound source,
 * with a hidden glow and a picture as its children. StopSign and DoneButton then add the
 * controller that answers presses and hand it these parts, while StopButton returns them bare. The
 * sprites are static, so all buttons share them.
 */
using Tembra.Art;
using Tembra.Art.Effects;
using Tembra.Art.Sketching;
using Tembra.Art.Things;
using Tembra.Art.Type;

namespace Tembra.App.Framework.Exits;

/// <summary>Builds the stop sign and the done button.</summary>
internal static class ExitView
{
    private const float SignSize = 100;
    private const float GlowSize = 240;

    private static readonly Vector2 SignPlace = new(-7.2f, 4.2f);

    private static readonly Sprite Glow = Composed.Drawn(
        "button glow",
        GlowSize,
        GlowSize,
        s =>
        {
            s.Glow(0, 0, GlowSize / 2, new Ink(Palette.Yellow));
            s.Edge(Forms.Disc(0, 0, 66), Ink.White, 5);
        }
    );

    private static readonly Sprite EnglishSign = Sign("STOP");
    private static readonly Sprite SpanishSign = Sign("ALTO");

    /// <summary>The sign alone, for a screen with stop rules of its own.</summary>
    public static (StageButton Button, SceneObject Glow) StopButton(bool inSpanish)
    {
        var sign = Button("Stop Sign", inSpanish ? SpanishSign : EnglishSign, SignPlace);
        sign.Button.Owner.ScreenSpace = true;
        return sign;
    }

    /// <summary>
    /// Starts with the English sign; the controller gets both sprites, which have the same size, so
    /// the touch area fits either.
    /// </summary>
    public static StopButtonController StopSign()
    {
        var (button, glow) = StopButton(inSpanish: false);
        return button.Owner.Add(
            new StopButtonController
            {
                stopButton = button,
                stopButton_Outside = glow,
                engStopImg = EnglishSign,
                spaStopImg = SpanishSign,
            }
        );
    }

    public static PulsatingBtn DoneButton(Vector2 position, bool isDrawingGame)
    {
        var (button, glow) = Button("Done Button", Controls.GreenButton, position);
        button.Owner.Require<SortingGroup>().Order = StarView.CornerOrder;
        // Enlarges the glow alone, from 240 to 276 across. The root's scale belongs to
        // PulsatingBtn, which resets it to one and changes it while pulsing.
        glow.Scale = new Vector2(1.15f);
        // In a drawing game the button stays dead until PulsatingBtn.EnableInteraction wakes it.
        button.Interactable = !isDrawingGame;
        return button.Owner.Add(
            new PulsatingBtn
            {
                button = button,
                screenSpaceBtn = glow,
                isDrawingGame = isDrawingGame,
                poofObj = Fx.Poof.CreateHidden(button.Owner).Owner,
            }
        );
    }

    private static (StageButton Button, SceneObject Glow) Button(string name, Sprite sprite, Vector2 position)
    {
        var root = new SceneObject(name) { Position = position };
        root.Add(new SortingGroup { SortingLayer = SortingLayer.UI });
        root.Add(new TouchArea(sprite.Bounds));
        // PulsatingBtn falls back on this source for its prompts when it is given no other.
        root.Add(new AudioSource());
        var glow = new SceneObject("Glow", root) { Active = false };
        glow.Add(new SpriteRenderer { Sprite = Glow });
        var picture = new SceneObject("Picture", root).Add(new SpriteRenderer { Sprite = sprite });
        return (root.Add(new StageButton { Picture = picture, Presses = new() }), glow);
    }

    /// <summary>The raised hand, with its word on a plate beneath.</summary>
    private static Sprite Sign(string word) =>
        Composed.Painted(
            $"stop sign {word}",
            SignSize + 4,
            SignSize + 16,
            canvas =>
            {
                // The canvas reaches from -58 to 58 in height. The hand, centred at -8, fills -58
                // to 42, and the plate from 30 to 54 covers its lower edge.
                canvas.DrawFitted(Controls.StopSign, Composed.Around(0, -8, SignSize, SignSize));
                var sketch = new Sketch(canvas);
                // The plate's shadow: drawn first and 2 lower, so only a thin rim shows. It ends
                // at 56, still inside the canvas.
                sketch.Flat(Forms.Box(-34, 32, 68, 24, 12), Ink.Dusk.Alpha(0.25f));
                sketch.Flat(Forms.Box(-34, 30, 68, 24, 12), Ink.White);
                Fonts.LearningBold.DrawCentered(canvas, word, 0, 42, 19, Palette.Red.Darker(0.2f));
            }
        );

    /// <summary>Takes the pointer but, unlike a collider, is nothing that an option could be dropped on.</summary>
    private sealed class TouchArea(Bounds area) : HitArea
    {
        public override Bounds LocalBounds => area;
    }
}
