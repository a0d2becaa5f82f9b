/*
 * Builds a stage of three story questions with orange frames on a washing line. Build makes the
 * frames first, because the controller takes its sprites from them, and then hands the
 * controller's methods to the stage as callbacks. Each round's hero stands in that round's group,
 * and the ending brings the heroes together under banners that show the answers.
 */
using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game616;

/// <summary>
/// At the campsite, the child answers questions about little stories. Their heroes come to the campfire, and each
/// answer feeds it.
/// </summary>
public sealed class Game616Scene() : GuidedScene(616, Setting.Campsite, new StoryQuestions(level: 4))
{
    private const float GuestLevel = -3.5f;
    private const float GuestSize = 2.6f;
    private static readonly Vector2 Hearth = new(1.5f, -3.2f);

    /// <summary>By challenge, so that each hangs above the hero of its story.</summary>
    private static readonly float[] Banners = [-4.1f, 4.15f, -1.35f];

    protected override Line Story => new("Come and sit by the campfire!", "¡Ven a sentarte junto a la fogata!");

    protected override int RoundCount => 3;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.OwnSubjects();
        var frames = new Frames(
            stage,
            FrameProps.Banner,
            new()
            {
                Size = new(2.8f),
                Layout = Layout.WashingLine(3.2f),
                Motion = Motions.Sway,
            }
        );
        var game = stage.Controller(
            new Override_GP_Game_616_ChallengeController
            {
                greenFrame = frames.Green,
                frameSprites = stage.Each(_ => frames.In(Hue.Orange)),
            }
        );
        stage.LeadsByHand(game);
        stage.RocksHint(game.InfiniteWiggle);
        // The inactivity limit is 60 from the start of a question and 50 again once the answer is
        // right, so the longer limit also covers the child's thinking time.
        stage.Every(round => round.Question.Before).Signal(game.IncreaseInactivityTimer);
        stage.Every(round => round.Correct.Before).Signal(game.SetDefaultInactivityTimer);
        foreach (var round in stage.Rounds)
            stage.Standing(round.Lesson.Shown[0], new Vector2(-1.5f, GuestLevel), GuestSize, round.Group);
        // The last one is there already.
        stage.Reunites(
            stage.Rounds.SkipLast(1).Select(round => round.Lesson.Shown[0]),
            GuestLevel,
            step: 7.8f,
            GuestSize,
            middle: 0.25f
        );
        foreach (var round in stage.Rounds)
        {
            // Round index 0 hangs at x = -4.1, 1 at 4.15 and 2 at -1.35, close to the last hero at
            // -1.5. A higher RoundCount needs more entries in Banners, or this lookup fails.
            var banner = stage.Prop(round.Answer, new Vector2(Banners[round.Index], 1.95f), size: 2.8f).Hidden();
            stage.Ending.Before.Enters(banner);
        }
        stage.Prop(OutdoorArt.Firewood(), Hearth, order: 2);
        // With its pivot at the bottom centre, the fire scales upwards from a fixed foot at y =
        // -2.95, a little above the firewood's position.
        stage.Grows(
            stage
                .Prop(Pictures.Fire.Sprite.WithPivot(0.5f, 0), Hearth + Vector2.UnitY * 0.25f, size: 2.5f)
                .Animated(Motions.Breathe),
            Sounds.Whoosh,
            from: 0.55f
        );
    }
}
