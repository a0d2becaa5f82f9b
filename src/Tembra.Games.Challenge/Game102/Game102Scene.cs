/*
 * Sets up rounds that begin with dragging gifts and end with a counting question. Build creates
 * the table zone, two likenesses per gift, the guiding hand and the controller, whose arrays
 * follow round order because it reads them at ChallengeId - 1. When the drag prompt ends,
 * DragQuestionFinished pauses the timeline and opens dragging. Delivered gifts are counted by the
 * controller, and the last one jumps to the question's start time.
 */
using Tembra.Art.Furnishings;

namespace Tembra.Games.Challenge.Game102;

/// <summary>
/// In the kitchen, the child carries the birthday gifts to the table, and then tells how many there are.
/// </summary>
public sealed class Game102Scene() : ChallengeScene(102, Setting.Kitchen, new HowMany(level: 2, Pictures.Gift))
{
    private const int PerRow = 5;
    private const float TableTop = 0.3f;
    private const float GiftSize = 1.3f;
    private static readonly Line CarryThem = new(
        "Drag all the gifts onto the table.",
        "Arrastra todos los regalos a la mesa."
    );

    public override Sprite Icon => Pictures.Cake;

    protected override Line Story => new("We are having a birthday party!", "¡Tenemos una fiesta de cumpleaños!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.EndsWith(Kept.Question);
        stage.Prop(
            Furniture.Of(Setting.Classroom).Table(780, 150).WithPivot(0.5f, 0.93f),
            new Vector2(0, TableTop),
            order: -12
        );
        var cake = stage.Standing(Pictures.Cake, new Vector2(3.4f, TableTop), size: 2.3f);
        // The gifts test for this zone by name, so it has to carry the constant from their class.
        var zone = new SceneObject(Game102_InteractionManager.Zone, stage.Play)
        {
            Position = new Vector2(0, TableTop + 1.2f),
        };
        // The box spans the tabletop where the placed gifts appear. It leaves the pointer alone so
        // that they can still be touched.
        zone.Add(new BoxCollider { Size = new(9.6f, 3), TakesPointer = false });
        stage.Options(
            new()
            {
                On = Holders.Star,
                Size = new(2.3f),
                Layout = Layout.Ground(y: -3.8f, width: 8.4f),
            }
        );
        stage.Reunites(round => round.Answer, level: -3.8f, step: 1.95f);

        var gifts = stage.Each(round =>
            Enumerable.Range(0, round.Lesson.Quantities[0].Count).Select(index => Gift(stage, round, index)).ToArray()
        );
        var prompts = stage.Each(round => round.Section("drag prompt"));
        // The hand stays hidden until DragQuestionFinished activates it. Picking up a gift
        // switches off its inner Hand, which therefore starts switched on.
        var hand = stage.CarryingHand(zone, round => gifts[round.Index][0]).Hidden();
        hand.Hand().Active = true;
        var game = stage.Controller(
            new Game102_ChallengeController
            {
                tutorialHandObject = hand,
                ObjectToDrag = gifts[0][0].Animated(Motions.Sway),
                tapchallengeStartTime = stage.Each(round => stage.AskAfterActivity(round).Start),
                dragchallengePromptTime = [.. prompts.Select(prompt => prompt.Start)],
                totalNoOfSeqToComplete = [.. gifts.Select(all => all.Length)],
                successfulAnsDraggedClip = Sounds.Drop,
            }
        );
        // The first gift must not sway during the intro; IntroFinished enables this animator
        // again.
        game.ObjectToDrag.Require<Animator>().Enabled = false;

        foreach (var round in stage.Rounds)
        {
            Steps.Together([round.Question.Speech, prompts[round.Index].Speech]).Say(CarryThem);
            // The question and the prompt carry the same words and the same ending, so dragging
            // opens whichever of them was played.
            round.Question.End = prompts[round.Index].End = game.DragQuestionFinished;
            stage.ComesFirst(
                round,
                gifts[round.Index].Select(gift => Move.Drag(gift, zone)),
                () => game.shouldDetectInput
            );
            round.Correct.Before.Effect(Fx.Confetti, cake.Position + Vector2.UnitY * 2).Play(cake, Motions.Squash);
        }
    }

    private static SceneObject Gift(Stage stage, StagedRound round, int index)
    {
        // Gifts fill rows of five from the left: index 6 lands in column 1 of row 1.
        var (column, row) = (index % PerRow, index / PerRow);
        var count = round.Lesson.Quantities[0].Count;
        // With 7 gifts, row 0 holds 5 and row 1 holds 2. More than five gifts lower the floor to
        // make room for the second row.
        var (inRow, floor) = (Math.Min(PerRow, count - PerRow * row), count > PerRow ? -3.25f : -2.5f);
        // The likeness on the table waits hidden. Its rows start at x -3.7 and are not centred, so
        // a full one ends at 1.1, short of the cake at 3.4.
        var placed = stage
            .Prop(
                Pictures.Gift,
                new Vector2(1.2f * column - 3.7f, TableTop + 0.5f + 1.1f * row),
                size: 1.15f,
                round.Group
            )
            .Touchable()
            .Hidden();
        placed.Add(new PointedAt());
        Fx.Pop.Create(placed);
        // Rows on the ground are centred by their own length: of 7 gifts, indices 5 and 6 stand at
        // x -0.9 and 0.9.
        var gift = stage
            .Prop(
                Pictures.Gift,
                new Vector2(1.8f * (column - (inRow - 1) / 2f), 1.35f * row + floor),
                GiftSize,
                round.Group,
                order: 4 - row
            )
            .Touchable();
        return gift.Add(new Game102_InteractionManager { gameobjectsToToggleActivation = placed }).Owner;
    }
}
