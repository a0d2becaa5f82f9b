/*
 * Lays out eight things on the sand and three drop zones above them for the timed tidying game.
 * One round holds everything, so its loop builds, for each thing, the draggable item, a hidden
 * copy where it lands and the moves that show a right and a wrong drag. The heap number from
 * TidyingUp picks the zone. The controller reveals the copies in the tubs, and the ending reveals
 * those in the bin.
 */
namespace Tembra.Games.Challenge.Game583;

using Game = ChallangeController_Game_583;

/// <summary>
/// The child tidies the beach against the clock: toys in one tub, things to wear in another, and empties in the bin.
/// </summary>
public sealed class Game583Scene() : ChallengeScene(583, Setting.Beach, new TidyingUp(level: 4))
{
    private const float TimeLimit = 180;
    private const float TubLevel = -0.3f;
    private const float TubSize = 2.6f;

    private static readonly Bounds Sand = new(new(-5, -4), new(5, -1.3f));

    public override Sprite Icon => Pictures.Bucket;
    protected override int RoundCount => 1;
    protected override Line Story =>
        new("It is nearly time to go home from the beach.", "Ya casi es hora de irnos de la playa.");

    protected override void Build(Stage stage)
    {
        // The order is a rule: HeapOf's result is used as an index here, and the bin must stay
        // last for the line below.
        SceneObject[] tubs =
        [
            Tub(stage, Hue.Red, Pictures.TeddyBear, -3.4f),
            Tub(stage, Hue.Blue, Pictures.Shirt, 0),
            Tub(stage, Hue.Green, Pictures.TrashCan, 3.4f),
        ];
        var bin = tubs[^1];
        var game = stage.Controller(new Game { dustBin = bin, avatarSprites = stage.AvatarFigure() });
        stage.AvatarComesAndGoes(game.FadeAvatar);
        stage.Keyboard = new KeyboardAccessibilityManager_Game_583();
        (stage.Rules.gameType, stage.Rules.maxDurationForChallenge) = (GameCategory.DragDrop, TimeLimit);
        stage.HowToPlay = new("Drag each thing to its place.", "Arrastra cada cosa a su lugar.");
        stage.Key.ScoreWithMistakes = 100;

        var round = stage.Rounds[0];
        round.FailedPrompt.Speech.Clear().Say(round.Lesson.Reminder);
        // Counts the things given to each tub so far, so that they land side by side.
        var filled = new int[tubs.Length];
        foreach (var (choice, place) in round.Lesson.Right.Zip(Layout.Grid(4, Sand).Places(Game.Items, 0)))
        {
            var heap = TidyingUp.HeapOf(choice);
            // The count is raised after it is read: the first thing in a tub is nudged by -0.6,
            // the second by 0 and the third by 0.6.
            var (tub, nudge) = (tubs[heap], new Vector2(0.6f * (filled[heap]++ - 1), 0.85f));
            var item = stage
                .Prop(choice.Picture, place, Scenery.SmallestTarget, round.Group)
                .Unseen()
                .AsOption(new InteractionManager_Game_583());
            // Things for the bin fly to its center, the others to their nudged place above the
            // tub's center.
            var landing = stage
                .Prop(choice.Picture, tub.Position + (tub == bin ? Vector2.Zero : nudge), size: 1, order: -4)
                .Hidden();
            var option = round.Offer(item, choice, isRight: true);
            option.DropsOn(tubs, tub, landing, round.FailedPrompt);
            if (tub == bin)
            {
                var empties = stage.Prop(choice.Picture, tub.Position + nudge, size: 1, order: -4).Hidden();
                // Checked when the ending plays, so an empty that was never put away stays out of
                // sight.
                stage.Ending.Before.Signal(() => empties.Active = option.Record.tappedOnce, "look out of the bin");
            }
            // The wrong move goes to the next tub, wrapping round: heap 2 uses tub 0.
            round.Turns.Add(new Turn(Move.Drag(item, tub), Move.Drag(item, tubs[(heap + 1) % tubs.Length])));
        }
    }

    private static SceneObject Tub(Stage stage, Hue hue, Thing label, float x)
    {
        var tub = stage.DropZone(new Vector2(x, TubLevel), Props.Bin(hue).With(label), TubSize);
        // The front has order -3 and the landed copies -4, so they appear to stand inside the tub.
        stage.Prop(Props.BinFront(hue).With(label), tub.Position, TubSize, tub, order: -3);
        stage.Prop(Groups.Dot(Hue.Yellow), tub.Position, 1.3f * TubSize, tub, order: -8).AsHighlight();
        // The things in front of it might be taken for what it stands on.
        return tub.OnShadow(order: -9);
    }
}
