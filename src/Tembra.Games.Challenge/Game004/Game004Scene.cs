/*
 * Builds the stage for a game in which things of one kind are dragged into a suitcase. Adapted
 * first replaces the dealt round by one about a kind that Packable names. Build then places the
 * suitcase, the mirror and the drop targets, and gives the controller the suitcase and two mouths,
 * the host's and its reflection's. After that it goes through the rounds: SetOut makes the options
 * and the expected moves, and ShowInMirror adds one more thing of the kind. The targets have to
 * exist before SetOut runs, because every option records them. A second suitcase, filled with the
 * right things of all rounds, comes in for the ending.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game004;

/// <summary>
/// Qaro packs for a trip. From a mirror, the reflection asks for two things of a kind, which go into the suitcase.
/// </summary>
public sealed class Game004Scene() : ChallengeScene(4, Setting.MagicalForest, new FindBothOfAKind(level: 1))
{
    private const float ThingSize = 1.8f;
    private const int TouchingGround = 50;

    /// <summary>Slow enough for a child to see what the game packs by itself.</summary>
    private const float PackingSpeed = 6;

    private static readonly Vector2 Suitcase = new(1.9f, 0.75f);
    private static readonly Vector2 Mirror = new(-3.2f, 1.3f);

    /// <summary>Where the suitcase is once everything is in it.</summary>
    private static readonly Vector2 Packed = new(0, -1.5f);

    /// <summary>By round: one of a kind of thing that fits into a suitcase.</summary>
    private static Thing[] Packable => [Pictures.Apple, Pictures.Shirt, Pictures.Rose, Pictures.Drum, Pictures.Hammer];

    protected override Line Story =>
        new(
            "I am going on a trip, and my magic mirror knows what to pack!",
            "¡Me voy de viaje, y mi espejo mágico sabe qué empacar!"
        );

    /// <summary>
    /// Leaves the round it is given unused and deals afresh, level by level from 1, until a round's
    /// first right answer is of this challenge's kind. The sequence is lazy, so a higher level is
    /// dealt only when the lower ones hold no match; with no match at all, First throws. Challenges
    /// count from 1: challenge 2 looks for the kind that Pictures.Shirt belongs to.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        Enumerable
            .Range(1, Lesson.TopLevel)
            .SelectMany(level => new FindBothOfAKind(level).Rounds(Language, RoundCount, Number))
            .First(dealt => KindIn(challenge).Contains(dealt.Right[0].Value));

    /// <summary>All things of the kind that a round asks for.</summary>
    private static Thing[] KindIn(int challenge) =>
        Lessons.Mathematics.Kind.All.Single(kind => kind.Members.Contains(Packable[challenge - 1])).Members;

    protected override void Build(Stage stage)
    {
        var suitcase = stage.Prop(Bags.Suitcase, Suitcase, order: -9);
        // The collider covers the whole picture, so a thing let go anywhere on the suitcase can be
        // matched to a target. It takes no pointer input itself.
        suitcase.Add(
            new BoxCollider
            {
                Size = suitcase.Picture().LocalBounds.Size,
                Offset = suitcase.Picture().LocalBounds.Center,
                TakesPointer = false,
            }
        );
        // Two targets for each round, 1.2 to either side of the suitcase's middle: x 0.7 and 3.1,
        // both at y 0.75. ToArray matters, since a lazy sequence would make new zones on each
        // pass, and SetOut goes through them once per option.
        var targets = stage.Each(round =>
            new[] { -1.2f, 1.2f }
                .Select(x => stage.DropZone(Suitcase + Vector2.UnitX * x, size: 2.1f, parent: round.Group))
                .ToArray()
        );
        // Reflection also draws the mirror and creates the second host while this initializer
        // runs.
        var game = stage.Controller(
            new Game_004_Refresh_ChallengeController
            {
                qaroUiMouthsprite = Reflection(stage).Mouth,
                qaroMouthsprite = stage.Cast.Host.Mouth,
                suitcase = suitcase,
            }
        );
        (stage.Rules.gameType, stage.Rules.timeoutType) = (GameCategory.DragDrop, TimeoutCategory.AutoComplete);
        stage.HowToPlay = new Line("Drag them into the suitcase.", "Arrastra tus respuestas a la maleta.");
        stage.Intro.Before.Signal(game.StartHandAnimations);
        stage.Ending.Before.Signal(game.ChangeMouthSpriteOfHost);
        // The reflection speaks the question, after a sparkle and 0.4 seconds. The signal after
        // the question gives the speech back to the host, or the mirror's mouth would stay in use
        // for what follows.
        stage
            .Every(round => round.Question.Before)
            .Signal(game.ChangeMouthSpriteOfHostUi)
            .Effect(Fx.Sparkle, Mirror)
            .Sound(Sounds.Magic)
            .Wait(0.4);
        stage.Every(round => round.Question.After).Signal(game.ChangeMouthSpriteOfHost);
        foreach (var round in stage.Rounds)
        {
            SetOut(stage, round, targets[round.Index]);
            ShowInMirror(stage, round);
            round.StillToDo = _ => Patter.MoreToFind;
        }

        stage.KeepsWhatFollows();
        var packed = stage.Prop(Bags.Suitcase, Packed, order: -1).Hidden();
        // One column for each round and one row for each right thing: the first lies 0.6 above the
        // middle of the packed suitcase (y -0.9), the second 0.6 below it (y -2.1). They are
        // children of the suitcase, so they come in with it.
        foreach (var round in stage.Rounds)
        foreach (var (row, thing) in round.Lesson.Right.Index())
            stage.Prop(
                thing.Picture,
                Packed + new Vector2(stage.InRow(round, step: 0.93f), 0.6f - 1.2f * row),
                size: 0.9f,
                packed
            );
        stage.Ending.Before.Wait(0.4).Enters(packed).Sound(Sounds.Snap);
    }

    /// <summary>
    /// Sets out a round's four things on the ground, links each to the round's targets and records
    /// the moves that solve the round.
    /// </summary>
    private static void SetOut(Stage stage, StagedRound round, SceneObject[] targets)
    {
        foreach (var (choice, feet) in round.Mixed(4).Zip(Layout.Row(y: -3.7f, width: 9.6f).Places(4, 0)))
        {
            // The row gives the places of the feet, so the middle is raised by half the height:
            // from y -3.7 to -2.8 for a size of 1.8.
            var thing = stage
                .Prop(choice.Picture, feet + Vector2.UnitY * ThingSize / 2, ThingSize, round.Group)
                .AsOption(new Game_004_Refresh_InteractionManager());
            thing.Require<TransformAnimation>().speed = PackingSpeed;
            // Only the dark spot that it stands on, within its wider shade.
            stage
                .Prop(Props.Shadow(TouchingGround), feet, parent: thing, order: -1)
                .AsHomeShadow()
                .Add(new FadesWith { Leader = thing.Picture() });
            var option = round.Offer(thing, choice, round.Lesson.Right.Contains(choice));
            // A right thing need not stay visible, because a hidden copy waits at each target to
            // take its place. Wrong things have no such copy.
            option.Data.shouldStayVisible = !option.IsRight;
            // Every target is marked correct, even for a wrong thing. Right or wrong depends on
            // the option alone, as told to Offer above, so either right thing may lie in either
            // target.
            option.Record.targetObjData = Array.ConvertAll(
                targets,
                target => new TargetObjData
                {
                    targetObject = target,
                    isCorrectTarget = true,
                    targetObjIntTime = option.Feedback.Start,
                    spriteObject = option.IsRight
                        ? stage.Prop(choice.Picture, target.Position, ThingSize, round.Group).Hidden()
                        : null,
                }
            );
        }
        var wrong = round.Options.First(option => !option.IsRight).Object;
        // Zip pairs the first right thing with the left target and the second with the right one.
        // Each turn also holds a wrong move, the same wrong thing dragged to that target.
        round.Turns.AddRange(
            round
                .Options.Where(option => option.IsRight)
                .Zip(targets, (option, target) => new Turn(Move.Drag(option.Object, target), Move.Drag(wrong, target)))
        );
        round.Correct.After.Sound(Sounds.Snap);
    }

    /// <summary>The reflection holds up something else of the kind that it asks for.</summary>
    private static void ShowInMirror(Stage stage, StagedRound round)
    {
        // Whatever the round offers, right or wrong, is left out, so the mirror never shows a
        // thing that also lies on the ground. First needs at least one member of the kind to
        // remain, and throws otherwise.
        var offered = round.Lesson.Right.Concat(round.Lesson.Wrong).Select(choice => choice.Value);
        stage
            .Prop(
                KindIn(round.Number).Except(offered.OfType<Thing>()).First(),
                Mirror - Vector2.UnitY * 0.7f,
                1,
                round.Group
            )
            .Add(new SortingGroup { SortingLayer = SortingLayer.Characters, Order = 1 });
    }

    /// <summary>
    /// Draws the mirror from back to front, stand, rim and glass, and returns the second host,
    /// whose mouth speaks the questions.
    /// </summary>
    private Rig Reflection(Stage stage)
    {
        var glass = Oval(0, 0, 104, 136);
        stage.Prop(
            Drawn.Sprite(
                "magic mirror",
                s =>
                {
                    s.Shadow(0, 236, 70);
                    s.Bold(
                        Box(-12, 130, 24, 96, 6) + Box(-56, 216, 112, 20, 10) + Star(0, -160, 30).Rounded(4),
                        Paints.Lemon,
                        4
                    );
                    s.Bold(glass.Rounded(16), Paints.Lemon, 6);
                    s.Fade(glass, 0xF1E3FF, 0xBFE9FF);
                }
            ),
            Mirror,
            order: -9
        );
        // The negative horizontal scale flips the host as a mirror does, at 0.78 of its size.
        var twin = Host.Create(stage.Play);
        (twin.Owner.Position, twin.Owner.Scale) = (Mirror - Vector2.UnitY * 1.3f, new Vector2(-0.78f, 0.78f));
        return twin;
    }
}
