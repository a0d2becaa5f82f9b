/*
 * Sets up a game in which a number tile flies into the empty frame between two framed numbers.
 * Build makes three frames, a target inside the middle one and two tiles that are dealt new faces
 * for each round, then hands the frames and the pictures and readings of each round to
 * Game_059_2A_ChallangeController. The intro fades in the outer frames and jumps to the
 * demonstration, whose end starts the game proper. The tiles and frames are shared by all rounds,
 * so the controller has to reset them each time.
 */
using Tembra.Art.Backdrops.Scenery;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game059;

/// <summary>
/// In the barn, the child finds the number that belongs between two framed ones, and it flies into its frame.
/// </summary>
public sealed class Game059Scene() : ChallengeScene(59, Setting.Barn, new MissingNumber(level: 2))
{
    private const float FrameLevel = 1.7f;
    private const float TileSize = 1.9f;
    private const float TableTop = -2.7f;

    /// <summary>
    /// The right answer of each challenge, in order. Suits reads it with challenge - 1, so
    /// challenge 2 takes only a round whose answer is 5 and whose gap is in the middle.
    /// </summary>
    private static readonly int[] Missing = [3, 5, 4, 8, 9];

    private static Holder Wooden =>
        new(
            "wooden frame",
            230,
            290,
            Composed.Around(0, 28, 140, 140),
            s =>
            {
                s.Line("M-70-76L0-134L70-76", Paints.Linen, 5);
                s.Bold(Disc(0, -134, 7), Paints.Steel, 2);
                s.Bold(Box(-110, -82, 220, 220, 8), Paints.Bark.Light(0.15f), 7);
                s.Line("M-106-78L-82-54M106-78L82-54M-106 134L-82 110M106 134L82 110", Paints.Bark.Dark(0.4f), 3);
                // The middle of this panel is the face centre given above: -54 + 164 / 2 = 28.
                // Move one and the other must follow, or the number and the flight target sit off
                // centre.
                s.Bold(Box(-82, -54, 164, 164, 3), Paints.Linen, 0);
            }
        );

    protected override Line Story => new("A number has fallen out of its frame!", "¡Un número se cayó de su marco!");

    protected override bool Suits(Round round, int challenge) =>
        round.Shown[1].Name == Choices.Gap.Name && round.Right[0].Value.Equals(Missing[challenge - 1]);

    protected override void Build(Stage stage)
    {
        // Place 0, 1 and 2 give x = -3.2, 0 and 3.2. These pictures serve the demonstration; the
        // controller replaces the outer two when a challenge starts.
        var frames = new[] { Lettering.Of(1), Choices.Gap, Lettering.Of(3) }
            .Select((picture, place) => stage.Prop(Wooden.With(picture), new Vector2(3.2f * (place - 1), FrameLevel)))
            .ToArray();
        // As a child of the middle frame at the centre of its face, this marks both where the tile
        // lands and where the sparkle plays.
        var gap = new SceneObject("Gap", frames[1]) { LocalPosition = Wooden.FaceCenter };
        var demo = stage.Script.Section("demonstration");
        var game = stage.Controller(
            new Game_059_2A_ChallangeController
            {
                demoStartTime = demo.Start,
                sparkle = Fx.Sparkle.At(gap.Position),
                avtarSide = stage.Cast.AvatarSide,
                woodenFrameLeft = frames[0].Unseen(),
                woodenFrameMiddle = frames[1],
                woodenFrameRight = frames[2].Unseen(),
                leftFrameSprites = stage.Each(round => Wooden.With(round.Lesson.Shown[0])),
                rightFrameSprites = stage.Each(round => Wooden.With(round.Lesson.Shown[2])),
                readings = stage.Each(round => stage.Clip(round.Lesson.Explanation)),
            }
        );
        stage.OwnSubjects();
        stage.Prop(stage.Furniture.Table(520, 100).WithPivot(0.5f, 0.93f), new Vector2(0, TableTop), order: -8);
        // The tile with 2 must come first: the demonstration taps tiles[0], and DemoCorrectAnswer
        // sends off the first option.
        SceneObject[] tiles = [Tile(stage, x: -1.6f, shown: 2), Tile(stage, x: 1.6f, shown: 5)];
        // False sorts before true, so the right choice comes first in rounds 1 and 4 and last in
        // the others. In round 1 it gives true != true, which is false; in round 2, true != false,
        // which is true.
        stage.DealsOnto(
            tiles,
            choice => Face(choice.Picture),
            round => round.Mixed(2).OrderBy(choice => round.Lesson.Right.Contains(choice) != (round.Number is 1 or 4))
        );
        foreach (var round in stage.Rounds)
        {
            round.Options.ForEach(option => option.Record.targetObjData = [new() { targetObject = gap }]);
            // The middle frame was faded out with the rest, and OnChallengeStarting brings back
            // only the outer two, so it is faded in here.
            round.Question.Before.Signal(() => game.Fade(frames[1], 1), "show the empty frame").Signal(game.LookUp);
        }

        stage.Rounds[0].Question.Before.Say(Patter.YourTurn);

        stage.Intro.Before.Signal(game.FadeInWoodenImages);
        stage.Intro.End = game.JumpToTheDemo;
        demo.Speech.Say(
                Patter.WatchMe + new Line("Two comes between one and three.", "El dos va entre el uno y el tres.")
            )
            .Demonstrate(Move.Tap(tiles[0]))
            .Signal(game.DemoCorrectAnswer)
            .Wait(1.5);
        demo.End = game.IntroFinished;

        stage.KeepsWhatFollows();
        // Six and seven are missing between them.
        var found = stage.NumbersFound(_ => Wooden).ToArray();
        stage.Exhibits(found[..3], new Vector2(-2.4f, FrameLevel), step: 1.7f);
        stage.Exhibits(found[3..], new Vector2(3.25f, FrameLevel), step: 1.7f);
    }

    private static Sprite Face(Sprite numeral) => Cards.Picture(numeral, Hue.Orange).Fitted(TileSize, TileSize);

    private static SceneObject Tile(Stage stage, float x, int shown)
    {
        // Each tile hangs on a place of its own, which makes its local start zero. The controller
        // can then send both tiles back with one shared oldPosition. The height is -2.7 + 1.9 / 2
        // = -1.75, which rests the lower edge on the table top.
        var place = new SceneObject("Tile place", stage.Play) { Position = new Vector2(x, TableTop + TileSize / 2) };
        var tile = stage.Prop(Face(Lettering.Of(shown)), place.Position, parent: place).AsOption();
        tile.Require<TransformAnimation>().speed = 7;
        return tile;
    }
}
