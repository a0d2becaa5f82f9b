/*
 * Sets up a reading game under the sea, with bubble options for a word on the side of a fish and a
 * sea animal earned for a word read. Build makes the frames first, because the controller requires
 * their green and per-round sprites, and then connects the controller's methods to the stage.
 * ComesOut supplies the rewards and also adds their farewell to the ending.
 */
using Tembra.Games.Guided.Sets.Given;
using Tembra.Games.Sets.Readings;

namespace Tembra.Games.Guided.Game539;

/// <summary>
/// Under the sea, bubbles bring pictures for a word, and each one read brings a new friend to the sea bed.
/// </summary>
public sealed class Game539Scene() : GuidedScene(539, Setting.UnderWater, new ReadTheWord(level: 1))
{
    /// <summary>
    /// Indexed by round.Index, so the list must be at least as long as the number of rounds; index
    /// 0 brings the crab, and an index of 5 would throw.
    /// </summary>
    private static readonly Thing[] Friends =
    [
        Pictures.Crab,
        Pictures.Starfish,
        Pictures.Octopus,
        Pictures.Lobster,
        Pictures.Squid,
    ];

    /// <summary>A fish with a word on its whole side.</summary>
    private static readonly Holder Reader = new(Holders.Fish(Hue.Orange).Sprite, Composed.Around(6, 2, 112, 90));

    public override Sprite Icon => Pictures.Octopus;

    protected override Line Story =>
        new("The sea animals come out when we read!", "¡Los animales del mar salen cuando leemos!");

    protected override void Build(Stage stage)
    {
        var frames = new Frames(
            stage,
            FrameShapes.Bubble,
            new()
            {
                Size = new(2.2f),
                Layout = Layout.Row(-2.7f),
                Motion = Motions.Bob,
            }
        );
        var game = stage.Controller(
            new Override_GP_Game_539_ChallengeController { greenFrame = frames.Green, frameSprites = frames.ByRound }
        );
        stage.RevealsOneByOne(game);
        stage.PointOutOptions(game.WiggleObject);
        stage.RocksHint(game.InfiniteWiggleObject);

        stage.Subjects(
            new()
            {
                On = Reader,
                Area = Bounds.Around(new Vector2(0, 2.85f), new Vector2(6, 3.3f)),
                Motion = Motions.Bob,
            }
        );
        stage.Earns(round => ComesOut(stage, round), Sounds.Bubbles);
        // Pictures at height 0.6 and words at 2.2 use the same step of 1.9, which keeps a word
        // above its own picture.
        stage.Exhibits(
            stage.Each(round => FrameShapes.Bubble(Frames.HueOf(stage, round)).With(round.Right.Choice.Picture)),
            new Vector2(0, 0.6f),
            step: 1.9f
        );
        stage.ExhibitsWords(Reader, new Vector2(0, 2.2f), step: 1.9f);
    }

    /// <summary>It waits at the back, and comes closer to say goodbye.</summary>
    private static SceneObject ComesOut(Stage stage, StagedRound round)
    {
        const double Time = 0.8;
        // Kept for both positions, so that the friend comes straight down from -1.2 to -3.2 in the
        // ending without drifting sideways.
        var place = stage.InRow(round, step: 1.9f);
        var friend = stage
            .Standing(Friends[round.Index], new Vector2(place, -1.2f), size: 1.05f, order: -12)
            .Animated(Motions.Breathe);
        // Queued while the friend is being made, so calling this twice for one round would add a
        // second move to the ending.
        stage.Ending.Before.Move(friend, new Vector2(place, -3.2f), Time).Scale(friend, 1.6f, Time);
        return friend;
    }
}
