/*
 * Stages a subtraction game in which the child drags pink shapes off a line into a basket and then
 * taps a green button. Build sets up the basket, the hidden button and the controller, then calls
 * WriteRound for each round. WriteRound takes its counts from Stories, lays out the row, and
 * writes the speech, demonstration, turns and ending. The controller must exist before WriteRound
 * runs, because that method reads the controller's sprites and button and signals its methods. The
 * order of the shapes ties everything together: the first ones are the right options, and
 * ChangeColor finds them by position.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Guided.Game212;

/// <summary>At night, some of a row of glowing shapes turn pink, and the child takes them away into a basket.</summary>
public sealed class Game212Scene()
    : GuidedScene(
        212,
        Setting.NightSky.Without("pines", "moon"),
        new TakingAway(level: 2, Shapes.Triangle.AsThing(Hue.Yellow))
    )
{
    private const float Size = 1.4f;
    /// <summary>
    /// Shapes hang with their centre at 2.5 - 0.7 + 0.12 = 1.92, between the controller's RowBottom
    /// of 0 and RowTop of 3. A shape let go within that band and off the basket goes home without a
    /// wrong sound, so moving the wire means checking those limits.
    /// </summary>
    private const float Wire = 2.5f;
    private static readonly Sprite Halo = Lights.Halo(90);

    /// <summary>What makes a shape a lamp: its cap, and the shine on its glass.</summary>
    private static readonly Sprite Bulb = Drawn.Sprite(
        "cap and shine of a lamp",
        s =>
        {
            s.Flat(Oval(-14, 58, 6, 15).Turned(24), Ink.White.Alpha(0.75f));
            s.Bold(Box(-13, -9, 26, 20, 5), Paints.Steel, 3);
            s.Line("M-9 1H9", Paints.Steel.Dark(0.3f), 3);
        },
        Posture.Hangs
    );
    private static readonly Vector2 Pile = new(0, -2.4f);
    private static readonly Line TakeThem = new(
        "Drag the pink ones into the basket.",
        "Arrastra las figuras rosas a la canasta."
    );

    /// <summary>By round: how many shapes there are, and how many of them are taken away.</summary>
    private static readonly int[][] Stories =
    [
        [5, 3],
        [4, 2],
        [3, 2],
        [5, 2],
        [6, 3],
    ];

    public override Sprite Icon => Pictures.Moon;

    protected override Line Story =>
        new("Some of these night lights are ready for bed!", "¡Algunas de estas luces ya se quieren dormir!");

    /// <summary>
    /// Challenges count from 1. The quantities must match in number and order, so challenge 1 needs
    /// a group of 5 and then one of 3. WriteRound relies on this when it reads Stories instead of
    /// the round.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Quantities.Select(group => group.Count).SequenceEqual(Stories[challenge - 1]);

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.EndsWith(Kept.LastRound);
        (stage.Rules.gameType, stage.HowToPlay) = (GameCategory.DragDrop, Patter.PressGreen);
        // What is left on the line is what the round is about.
        stage.Effects.shouldWrongAnswerFade =
            stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer =
            stage.Effects.shouldAllOptionsFadeInSkip =
            stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds =
                false;
        var basket = stage.DropZone(Pile, stage.Furniture.DeepBasket, size: 3.4f);
        // Shares place and size with the drop zone so that the two line up, and its higher order
        // draws it over the lights in the basket.
        stage.Prop(stage.Furniture.DeepBasketFront, Pile, size: 3.4f, order: 6);
        stage.Prop(Layout.WashingLine().Furniture!(stage.Scene.Setting), new Vector2(0, Wire), order: -8);
        var button = stage.GreenButton().Unseen();
        // FadeInButton changes only the alpha, so in round 1 the button can be seen before it can
        // be tapped. OpenChallenge or ManageButton turns the collider on.
        button.Require<Collider>().Enabled = false;
        button.Add(new GreenButtonInteractionManager());
        var game = stage.Controller(
            new GP_Game_212_ChallnegeController
            {
                sparkle = Fx.Sparkle.At(Pile),
                pickUpAudio = Sounds.PickUp,
                placeAudio = Sounds.Drop,
                greenButton = button,
                pinkTriangle = Shapes.Triangle.In(Hue.Pink).Fitted(Size, Size),
                pinkCircle = Shapes.Circle.In(Hue.Pink).Fitted(Size, Size),
            }
        );
        stage.Rounds[0].Question.Before.Signal(game.FadeInButton);
        foreach (var round in stage.Rounds)
            WriteRound(stage, round, basket);
    }

    private static void WriteRound(Stage stage, StagedRound round, SceneObject basket)
    {
        var game = (GP_Game_212_ChallnegeController)stage.Game;
        var (all, taken) = (Stories[round.Index][0], Stories[round.Index][1]);
        // Even rounds use circles and odd ones triangles. Stories must therefore take away at most
        // 2 in an even round and 3 in an odd one, or ChangeColor gets a number outside the range
        // for that shape.
        var isRound = round.Number % 2 == 0;
        var shape = (isRound ? Shapes.Circle : Shapes.Triangle).AsThing(Hue.Yellow);
        var tooEarly = round.Section("wrong answer", controller => controller.IncorrectAnswerFinished);
        var takeAway = Says($"We take away {English(taken)}.", $"Quitamos {Spanish(taken)}.");
        tooEarly.Speech.Say(takeAway + TakeThem);

        // The shapes to take come first among the options, and lie at the right end of the row.
        SceneObject[] shapes =
        [
            .. Enumerable
                .Range(0, all)
                .Select(i =>
                    stage
                        .Prop(
                            shape,
                            new Vector2(1.65f * ((all - 1) / 2f - i), Wire - Size / 2 + 0.12f),
                            Size,
                            round.Group
                        )
                        .Unseen()
                        .AsOption(new GP_Game_212_InteractionManager())
                ),
        ];
        foreach (var (index, thing) in shapes.Index())
        {
            // With 5 shapes and 3 to take, indexes 0 to 2 are right and stand at x = 3.3, 1.65 and
            // 0; the two that stay are at -1.65 and -3.3.
            var option = round.Offer(thing, Choices.Of(shape), index < taken);
            stage.Prop(Halo, thing.Position, parent: thing, order: -1).Add(new FadesWith { Leader = thing.Picture() });
            stage
                .Prop(Bulb, thing.Position + Vector2.UnitY * Size / 2, parent: thing, order: 1)
                .Add(new FadesWith { Leader = thing.Picture() });
            // Shapes to take get a hidden pink copy in the basket, which the controller shows when
            // the real one has landed. The others have none, as they are sent home.
            option.DropsOn([basket], basket, index < taken ? InBasket(index) : null, tooEarly);
            option.Data.shouldStayVisible = true;
            if (!option.IsRight)
                option.Feedback.Speech.Clear();
        }
        // ChangeColor indexes into this list, so it must keep the order of the shapes. It hangs on
        // option 2, so a round needs at least three shapes; the smallest story has exactly three.
        round.Options[GP_Game_212_ChallnegeController.GroupOption].Data.overrideFadingSprites = [.. shapes];

        round.Question.Speech.Clear().Say(ThereAre(all, shape) + takeAway);
        round.Prompt.Speech.Clear().Say(takeAway + TakeThem + Patter.PressGreen);
        round.PromptsInstead(Patter.PressGreen, when: () => game.HasTakenAll);
        foreach (var (index, thing) in shapes.Take(taken).Index())
        {
            // Those of round 1 are pink before it, since the story speaks of them.
            (round.Number == 1 ? round.Question.Before : round.Question.Speech).Signal(() =>
                game.ChangeColor(index + 1 + (isRound ? GP_Game_212_ChallnegeController.Triangles : 0))
            );
            round.Question.Speech.Play(thing, Motions.Pulse).Sound(Sounds.Count(index + 1)).Wait(0.4);
        }
        round.Question.Speech.Say(TakeThem);
        // Round 1 is demonstrated: each shape is dragged, blanked at once and replaced by its
        // copy. Later rounds take turns instead, and the first turn also holds a tap on the
        // button. That tap comes too early, since at least two shapes must be taken before
        // HasTakenAll is true.
        foreach (var (index, thing) in shapes.Take(taken).Index())
            if (round.Number == 1)
                round
                    .Question.After.Signal(() => game.PlayPickUpAndDropAudio(1))
                    .Demonstrate(Move.Drag(thing, basket))
                    .Fade(thing, 0, 0)
                    .Show(round.Options[index].Record.targetObjData[0].spriteObject!)
                    .Signal(() => game.PlayPickUpAndDropAudio(2));
            else
                round.Turns.Add(new Turn(Move.Drag(thing, basket), index == 0 ? Move.Tap(game.greenButton) : null));
        round.Turns.Add(new Turn(Move.Tap(game.greenButton)));
        // A skipped last round gets the same picture as a solved one: the taken shapes gone from
        // the line and their copies in the basket.
        if (round == stage.Rounds[^1])
            foreach (var (index, thing) in shapes.Take(taken).Index())
                round.Skip.After.Hide(thing).Show(round.Options[index].Record.targetObjData[0].spriteObject!);
        if (round.Number > 1)
            round.Question.After.Signal(() => game.ManageButton(show: true));
        round.Correct.Before.Signal(() => game.ManageButton(show: false));
        // The row was laid from right to left, so reversing what is left counts it from left to
        // right: with 5 and 3, x = -3.3 is one and x = -1.65 is two.
        foreach (var (index, left) in shapes.Skip(taken).Reverse().Index())
            round.Correct.Before.Play(left, Motions.Wobble).Say(Patter.Count(index + 1));

        SceneObject InBasket(int place)
        {
            // Centres the copies on the pile: three lie at x = -0.7, 0 and 0.7, two at -0.35 and
            // 0.35.
            var at = Pile + new Vector2(0.7f * (place - (taken - 1) / 2f), 0.3f);
            var light = stage.Prop(isRound ? game.pinkCircle : game.pinkTriangle, at, parent: round.Group);
            stage.Prop(Bulb, at + Vector2.UnitY * Size / 2, parent: light, order: 1);
            return light.Hidden();
        }
    }
}
