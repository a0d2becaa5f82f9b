/*
 * Builds a beach scene in which pails are dragged into a frame on an easel while a sandcastle
 * grows. Build makes the frame first, because the outline, the controller and the options all
 * refer to it. For each round it then adds a "picked up" section with a spoken hint, and gives the
 * start times to the options, whose input jumps there when a pail is carried off.
 * TouchAudioFinished, passed to each section, pauses the timeline and waits for the answer.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game574;

/// <summary>
/// On the beach, the child puts the pail with the right first sound into a picture frame, and the sandcastle grows.
/// </summary>
public sealed class Game574Scene() : ChallengeScene(574, Setting.Beach.Without("sandcastle"), new FirstSounds(level: 3))
{
    /// <summary>
    /// Shared by the options and the outline on the easel, so that a pail fits the place that is
    /// marked for it.
    /// </summary>
    private const float PailSize = 2.3f;

    private static readonly Vector2 SpadePlace = new(-3.5f, -1.25f);

    /// <summary>The shape of a pail, which shows what belongs on the easel.</summary>
    private static readonly Sprite PailPlace = FrameProps
        .Pail(Hue.Yellow)
        .Sprite.Silhouette(Color.Lerp(Palette.Wood, Color.White, 0.3f))
        .Fitted(PailSize, PailSize);

    /// <summary>
    /// The legs begin at y 100, inside the board that reaches down to 124. They are drawn first, so
    /// the board covers their upper ends.
    /// </summary>
    private static readonly Sprite Easel = Composed.Drawn(
        "beach easel",
        260,
        400,
        s =>
        {
            s.Bold(Tube("M-60 100L-92 188M60 100L92 188", 16), Paints.Bark, 3);
            s.Bold(Box(-124, -124, 248, 248, 16), Paints.Timber, 6);
            s.Flat(Box(-104, -104, 208, 204, 8), Paints.Linen);
        }
    );

    private static readonly Sprite Heap = Drawn.Sprite(
        "heap of sand",
        s =>
        {
            s.Shadow(0, 4, 66);
            s.Solid(Curve("M-58 4Q-42-10-24-16Q0-26 24-16Q42-10 58 4Q0 16-58 4Z"), Paints.Sand.Dark(0.04f), 7);
        }
    );

    public override Sprite Icon => Pictures.Sandcastle;

    protected override Line Story =>
        new(
            "Find the right pails, and our sandcastle will grow!",
            "¡Encuentra las cubetas y nuestro castillo crecerá!"
        );

    protected override void Build(Stage stage)
    {
        var frame = stage.DropZone(new Vector2(0, 1.1f), Easel, size: 5).Unseen();
        // Only the board takes a drop, not the legs: it is 248 wide in a drawing 400 high, which
        // at size 5 gives 248 * 5 / 400 = 3.1.
        frame.Require<BoxCollider>().Size = new Vector2(3.1f);
        // The outline follows the frame's picture, so the controller has to fade only
        // MiddleFrameSR.
        stage.Prop(PailPlace, frame.Position, parent: frame, order: -4).Add(new FadesWith { Leader = frame.Picture() });
        var game = stage.Controller(new Game_574_ChallengeController { MiddleFrameSR = frame.Picture() });
        // Holds one start time per round, in order. The input reads it at ChallengeId - 1, so an
        // entry left out would shift the hints.
        var touchTime = stage.Each(round =>
        {
            var hint = round.Section("picked up", _ => game.TouchAudioFinished);
            hint.Speech.Say(round.Lesson.Hint);
            return hint.Start;
        });
        // Input makes a new manager on each call, as each keeps track of whether its own pail has
        // been carried off. They share the one array of times.
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Pail,
                Size = new(PailSize),
                Layout = Layout.Ground(-3.85f),
                DropOn = [frame],
                LeavesPicture = false,
                Input = () => new Game_574_InteractionManager { touchTime = touchTime },
            }
        );
        stage.Prop(Pictures.Shovel, SpadePlace + new Vector2(0.06f, 0.86f), size: 1.35f).Rotation = 35;
        stage.Prop(Heap, SpadePlace, order: 1);
        stage.Grows(
            stage.Standing(Pictures.Sandcastle, new Vector2(3.6f, -1.3f), size: 3.2f),
            Sounds.Rustle,
            from: 0.5f
        );
        stage.Every(round => round.Correct.After).Signal(game.FadeOption).Wait(0.4);
        stage.Reunites(round => round.Answer, level: -3.8f, step: 2, size: 1.9f);
    }
}
