/*
 * Builds an ordering game: each round a hoist brings down two framed pictures, to be dragged to
 * steps 1 and 2 on a table. Build prepares one hoist per round for Game_035_ChallengeController,
 * which lowers it at the challenge's start; SetOut hangs the cards, ties each to its own step and
 * writes the cues. When a round is solved, the timeline takes the hoist up again. The ending hangs
 * the earlier pairs on the wall and leaves the last on the table.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game035;

/// <summary>
/// In the barn, a hoist lowers two pictures, and the child lays down what comes first and then what comes next.
/// </summary>
public sealed class Game035Scene() : ChallengeScene(35, Setting.Barn, new FirstAndNext(level: 2))
{
    private const float CardSize = 2.4f;
    private const float Side = 2.1f;
    private const float TableTop = -2.8f;

    /// <summary>
    /// Hoists start at Raised and stop at Lowered, five units below; the cards are their children
    /// and travel along.
    /// </summary>
    private static readonly Vector2 Lowered = new(0, 2);
    private static readonly Vector2 Raised = new(0, 7);

    private static Sprite Hoist =>
        Drawn.Sprite(
            "hoist",
            s =>
            {
                s.Line("M-290 96V-420M290 96V-420", Paints.Sand.Dark(0.3f), 7);
                s.Bold(Box(-310, 92, 620, 24, 8), Paints.Timber, 5);
            }
        );

    private static Sprite Arrow => Drawn.Sprite("and then", s => s.Arrow(0, 0, 0.85f, Paints.Lemon));

    protected override Line Story =>
        new("The pictures from the barn are all mixed up!", "¡Los dibujos del establo están todos revueltos!");

    /// <summary>Both pictures belong to the answer.</summary>
    protected override Round Adapted(Round round, int challenge) => round with { Compares = false };

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        // One stop serves all rounds, since the hoists differ only in what they carry.
        var stop = new SceneObject("End of the rope", stage.Play) { Position = Lowered };
        // No option is required first, so either card may be laid down first as long as it lands
        // on its own step. Each hoist needs a TransformAnimation, which the controller looks up to
        // lower it.
        var game = stage.Controller(
            new Game_035_ChallengeController
            {
                objIDToDragFirst = stage.Each(_ => Game_035_ChallengeController.AnyOption),
                optionParent = stage.Each(round =>
                    stage.Prop(Hoist, Raised, parent: round.Group).Add(new TransformAnimation { speed = 6 }).Owner
                ),
                targetTransform = stage.Each(_ => stop),
                objDroppingSound = Sounds.SlideDown,
                optionMoveDownReaction = Sounds.Thud,
                avatarHeadController = stage.Cast.AvatarSide.Require<Rig>()[Joint.Head],
            }
        );
        (stage.Rules.gameType, stage.Rules.timeoutType) = (GameCategory.DragDrop, TimeoutCategory.AutoComplete);
        stage.HowToPlay = new Line(
            "Drag it to number one. Then drag the other one to number two.",
            "Arrastra tu respuesta al número uno. Luego arrastra el otro dibujo al número dos."
        );
        var table = stage.Prop(
            stage.Furniture.Table(600, 90).WithPivot(0.5f, 0.93f),
            new Vector2(0, TableTop),
            order: -8
        );
        // Half a card above the table top is the height of the steps' centres, so the arrow stands
        // between them.
        stage.Prop(Arrow, new Vector2(0, TableTop + CardSize / 2), parent: table);
        // In rounds 2 and 5 the first picture hangs on the left, above step 1. In the others it
        // hangs on the right, so the cards have to cross.
        foreach (var round in stage.Rounds)
            SetOut(stage, round, game.optionParent[round.Index], firstAt: round.Number is 2 or 5 ? 0 : 1);

        // The last pair is still on the table. The others hang on the wall.
        foreach (var (row, pairs) in stage.Each(Framed).SkipLast(1).Chunk(2).Index())
            stage.Exhibits(pairs, new Vector2(0, 3.1f - 1.9f * row), step: 3.7f);
    }

    /// <summary>
    /// Right[0] is what comes first and Wrong[0] what comes next, so the pair reads from left to
    /// right.
    /// </summary>
    private static Sprite Framed(StagedRound round) =>
        Groups.Line(
            Holders.Frame.With(round.Lesson.Right[0].Picture),
            Holders.Frame.With(round.Lesson.Wrong[0].Picture)
        );

    private static void SetOut(Stage stage, StagedRound round, SceneObject hoist, int firstAt)
    {
        SceneObject[] steps = [Step(stage, round, 1), Step(stage, round, 2)];
        // The lesson's wrong choice is here the second half of the answer, which is why both cards
        // are offered below with isRight set.
        Choice[] inOrder = [round.Lesson.Right[0], round.Lesson.Wrong[0]];
        // One correction per round serves both cards, and its end tells the controller that the
        // wrong answer is over.
        var correction = round.Section("wrong drop", game => game.IncorrectAnswerFinished);
        correction.Speech.Say(Patter.TryAgain + round.Lesson.Hint);
        for (int step = 0; step < steps.Length; step++)
        {
            // The second card takes the place the first one left: with firstAt 1, step 0 hangs at
            // place 1 and step 1 at place 0.
            int place = step == 0 ? firstAt : 1 - firstAt;
            var picture = Holders.Frame.With(inOrder[step].Picture).Fitted(CardSize + 0.2f, CardSize + 0.2f);
            // Place 0 gives x = -2.1 and place 1 gives x = 2.1, the same columns as the steps.
            var card = stage
                .Prop(picture, Raised + Vector2.UnitX * Side * (2 * place - 1), parent: hoist)
                .AsOption(new Game_035_InteractionManager());
            card.Require<TransformAnimation>().speed = 8;
            // A hidden copy already lies on the step; it is what hops after a correct drop.
            var placed = stage.Prop(picture, steps[step].Position, parent: round.Group).Hidden();
            round.Offer(card, inOrder[step], isRight: true).DropsOn(steps, steps[step], placed, correction);

            round.Correct.After.Play(placed, Motions.Hop);
        }
        var (first, next) = (round.Options[0].Object, round.Options[1].Object);
        round.Turns.AddRange([
            new Turn(Move.Drag(first, steps[0]), Move.Drag(next, steps[0])),
            new Turn(Move.Drag(next, steps[1])),
        ]);
        // Here next is the index of the step still open and hides the scene object of the same
        // name. While the first step is open the round's question is asked, and after that what
        // comes next.
        round.StillToDo = next => next == 0 ? round.Lesson.Question : Patter.WhatIsNext;
        round.Question.Before.Wait(1);

        // It goes up as soon as nothing is left on it.
        round.Solved.Story.Sound(Sounds.SlideUp).Move(hoist, Raised, 0.7).Wait(0.7);
    }

    private static SceneObject Step(Stage stage, StagedRound round, int number)
    {
        // Number 1 gives x = -2.1 and number 2 gives x = 2.1; y is -2.8 + 1.2 = -1.6, so that the
        // zone's lower edge meets the table top.
        var zone = stage.DropZone(
            new Vector2(Side * (2 * number - 3), TableTop + CardSize / 2),
            size: CardSize,
            parent: round.Group
        );
        // This frame is the highlight that the controller switches while a card is held over the
        // zone.
        stage.Prop(Props.Frame(214, 214, Hue.Yellow), zone.Position, parent: zone).AsHighlight();
        stage.Prop(Lettering.Of(number, Palette.Blue), zone.Position, parent: zone);
        return zone;
    }
}
