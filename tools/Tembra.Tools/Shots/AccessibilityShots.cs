/*
 * Plays two scripted sessions in a headless host, one steered by keys and one by taps on the
 * on-screen keyboard, and yields a shot at each point of interest. The shots are lazy: a picture
 * shows the host as it is when rendered, so each must be rendered before the next is asked for.
 * Every step builds on the state that the earlier ones left, so their order matters.
 */
using Tembra.App.Accessibility.ScreenKeyboard;
using Tembra.Art.Backdrops;
using Tembra.Art.Speech;
using Tembra.Art.Theme;
using Tembra.Art.Things;
using Tembra.Engine.UI;
using Tembra.Headless;

namespace Tembra.Tools.Shots;

/// <summary>Focus frames, key hints, captions and the on-screen keyboard.</summary>
internal sealed class AccessibilityShots() : ShotSource("accessibility")
{
    /// <summary>
    /// Concat starts the second session only when the first has ended and disposed its host.
    /// </summary>
    public override IEnumerable<Shot> Shots() => KeyboardPlay().Concat(ScreenKeyboard());

    private static Shot Take(TestHost host, double afterSeconds, string name)
    {
        // Time runs on now, while the enumeration advances, but the screenshot waits until the
        // shot is rendered.
        host.Run(afterSeconds);
        return new Shot(name, () => host.Screenshot());
    }

    private static IEnumerable<Shot> KeyboardPlay()
    {
        using var host = new TestHost();
        // Set by the callback below, which has to run before the first use of the voice.
        GameRig game = null!;
        host.Load(() =>
        {
            Setting.Beach.Build();
            Fixtures.StopSign();
            game = new GameRig(null);
            CaptionRig.Add();
            KeyboardRig.Add(
                new KeyboardAccessibilityManagerGenericScript(),
                KeyHints.ForChoosing,
                [
                    [Card('A', -3), Card('B', 0), Card('C', 3)],
                ]
            );
        });
        World.Find<SwitchToggle>()!.OnSwitch(true);
        host.Run(2.1);
        host.Press(Key.Right);
        game.Voice.Play(Voice.Clip(FrameworkLines.DoneDrawing, Language.English));
        yield return Take(host, 1.6, "focus-and-caption");

        host.Find("Key Hint").Require<SpriteRenderer>().Sprite = KeyHints.ForDragging[^1];
        host.Press(Key.Up);
        // Two lines are joined into one clip. Time adds up across shots, so the next one comes 9
        // seconds after this starts, not 5.
        game.Voice.Play(Voice.Clip(FrameworkLines.StillThere + FrameworkLines.DoneDrawing, Language.Spanish));
        yield return Take(host, 4, "stop-sign");

        World.Find<AccessibilityPopUpHandler>()!.ShowDrawingPopUp();
        yield return Take(host, 5, "second-line");

        host.Press(Key.LeftControl);
        host.Press(Key.Left);
        host.Press(Key.Enter);
        yield return Take(host, 1, "settings");

        // Goes on from the place where the previous shot left the focus, so a change to the key
        // presses above also changes what Enter hits here.
        for (var press = 0; press < 3; press++)
            host.Press(Key.Left);
        host.Press(Key.Enter);
        yield return Take(host, 1, "captions-off");
    }

    private static IEnumerable<Shot> ScreenKeyboard()
    {
        using var host = new TestHost();
        // Provided before the scene loads, so that the game finds no keyboard attached from its
        // start.
        Host.Current.Provide(new DeviceFacts { IsKeyboardAttached = () => false });
        // Kept in variables because the taps below need the same boxes that the form shows.
        var (email, pin) = (
            new TextBox { ContentType = ContentType.EmailAddress },
            new TextBox { ContentType = ContentType.Pin }
        );
        var form = new Card
        {
            Width = 480,
            Anchor = Anchor.Center,
            Children = [new FormField("Email", email), new FormField("PIN", pin)],
        };
        host.Load(
            SceneRecipe.Of(
                Constants.CP_SCENE_NAME,
                () =>
                {
                    new SceneObject("Form").Add(new Canvas { Background = new Box(Shades.Page), Children = [form] });
                    KeyboardScript.Install();
                }
            )
        );
        yield return Take(host, 0.1, "keyboard-offer");

        host.Tap("Enable keyboard");
        host.Tap(email);
        yield return Take(host, 0.5, "keyboard-letters");
        host.Tap("Key ?123");
        yield return Take(host, 0.1, "keyboard-symbols");
        // Tapped while the keyboard still shows symbols, so the shot also covers the change of
        // layout from one field to another.
        host.Tap(pin);
        yield return Take(host, 0.1, "keyboard-numbers");
    }

    private static SceneObject Card(char letter, float x)
    {
        var card = new SceneObject($"{letter}") { Position = new(x, -2) };
        // The sprite is added first, since the collider takes its size from the sprite's bounds.
        card.Add(BoxCollider.Over(card.Add(new SpriteRenderer { Sprite = Cards.Letter(letter) }).LocalBounds));
        return card;
    }
}
