/*
 * Stages one round of two successive taps, followed by rounds in which things are dragged into a
 * backpack. Adapted puts the second thing to find among the first round's options, and
 * WriteTwoParts builds the sections and times that GP_Game_232_ChallengeController needs to move
 * from part one to part two. The other rounds share a packing sequence, the first of them with a
 * demonstration added. At the ending, all that was found looks out of the backpack.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Guided.Game232;

/// <summary>
/// At the campsite, the child first points out two things for a hike, and then packs others into the backpack.
/// </summary>
public sealed class Game232Scene()
    : GuidedScene(
        232,
        Setting.Campsite,
        new PictureWords(
            level: 1,
            [
                Pictures.Flashlight,
                Pictures.Map,
                Pictures.Boot,
                Pictures.Cap,
                Pictures.Sandwich,
                Pictures.Apple,
                Pictures.Banana,
                Pictures.Scarf,
            ]
        )
    )
{
    private const double PackTime = 0.6;

    /// <summary>What has been dropped rises over the backpack before it sinks in.</summary>
    private const int InFront = 20;
    private const int Behind = -20;
    private static readonly Vector2 OverBackpack = new(0, 0.75f);

    /// <summary>Where all that is packed looks out of the full backpack, the things at the back first.</summary>
    private static readonly Vector2[] Brim =
    [
        new(-1.2f, 0.95f),
        new(-0.1f, 1.1f),
        new(1, 0.95f),
        new(-1.2f, 0.2f),
        new(-0.1f, 0.35f),
        new(1.05f, 0.2f),
    ];

    /// <summary>What is looked for second in the first round, and in no other.</summary>
    private static readonly Thing Second = Pictures.Camera;

    public override Sprite Icon => Pictures.Backpack;

    protected override Line Story =>
        new("We are going on a hike. Help me pack!", "Nos vamos de excursión. ¡Ayúdame a empacar!");

    /// <summary>
    /// Keeps the first wrong choice and replaces any others with Second, so wrong choices [a, b]
    /// become [a, camera]. WriteTwoParts looks for that option and would throw without it.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge == 1 ? round with { Wrong = [round.Wrong[0], Choices.Of(Second)] } : round;

    protected override void Build(Stage stage)
    {
        var backpack = stage.StandingZone(Pictures.Backpack, new Vector2(0, -3.7f), size: 3.2f);
        var style = new OptionStyle
        {
            Layout = Layout.WashingLine(y: 3.2f),
            Motion = Motions.Sway,
            Size = new(2.5f),
            Input = () => new GP_Game_232_InteractionManager(),
        };
        // The two calls split the rounds between them: number 1 has no drop zone and is tapped,
        // later numbers are dropped on the backpack. This has to agree with isDragDropSegment,
        // which is true from challenge 2 on.
        stage.Options(style with { In = round => round.Number == 1 });
        stage.Options(
            style with
            {
                In = round => round.Number > 1,
                DropOn = [backpack],
                Layout = style.Layout with { Furniture = null },
            }
        );
        stage.Rules.timeoutType = TimeoutCategory.AutoComplete;
        stage.Rules.isFirstOppTutorial = false;
        WriteTwoParts(stage, stage.Rounds[0], backpack);
        ShowHowToPack(stage, stage.Rounds[1], backpack);
        foreach (var round in stage.Rounds.Skip(1))
        {
            // This is the object belonging to the drop target, not the option that was dragged.
            var packed = round.Right.Record.targetObjData[0].spriteObject!;
            packed.Position = OverBackpack;
            // Set again whenever the round is prepared, because packing leaves the order at
            // Behind.
            round.Prepare(() => packed.Picture().Order = InFront);
            round.Correct.After.Signal(() => packed.Picture().Order = Behind, "behind the backpack");
            // The backpack swells after the thing has sunk in, by 0.06 per round index: 1.06 in
            // the second round, 1.12 in the third.
            Pack(round.Correct.After, packed, backpack)
                .Signal(() => backpack.ScaleTo(1 + 0.06f * round.Index, PackTime).Ease(Ease.OutBack), "bulge");
        }
        var rest = stage.Rounds.Skip(1).Select(round => round.Right.Choice.Picture);
        // The two prepends put the first round's finds at places 0 and 1, ahead of the dragged
        // things. Brim has six places, which leaves room for four dragging rounds; one more would
        // index past its end.
        foreach (var (place, picture) in rest.Prepend(Second).Prepend(stage.Rounds[0].Right.Choice.Picture).Index())
        {
            var peeking = stage.Prop(picture, Brim[place], size: 1.25f, order: Behind).Hidden();
            stage.Ending.Before.Enters(peeking);
        }
    }

    /// <summary>
    /// The closing wait lasts as long as the move and the shrinking, so steps chained to the result
    /// begin once the thing is inside.
    /// </summary>
    private static Steps Pack(Steps steps, SceneObject thing, SceneObject backpack) =>
        steps
            .Move(thing, backpack.Position + Vector2.UnitY, PackTime)
            .Scale(thing, 0, PackTime)
            .Sound(Sounds.Rustle)
            .Wait(PackTime);

    /// <summary>The hand packs a thing that nobody asks for.</summary>
    private static void ShowHowToPack(Stage stage, StagedRound round, SceneObject backpack)
    {
        // Belongs to the round's group and is hidden after the demonstration, so it is not left
        // standing beside the backpack.
        var umbrella = stage.Standing(Pictures.Umbrella, new Vector2(3.6f, -3.7f), size: 1.9f, round.Group);
        round
            .Question.Before.Say(Patter.WatchMe)
            .Demonstrate(Move.Drag(umbrella, backpack))
            .Hide(umbrella)
            .Sound(Sounds.Rustle);
        round.Question.After.Say(new("Drag it into the backpack.", "Arrastra tu respuesta a la mochila."));
    }

    private static void WriteTwoParts(Stage stage, StagedRound round, SceneObject backpack)
    {
        // Round.Right is only the answer to part one. The answer to part two is still marked wrong
        // here, until ResetDataForSecondPartOfOppOne changes the marks.
        var (first, next) = (round.Right, round.Options.First(option => option.Choice.Value.Equals(Second)));
        var (between, prompt, done) = (
            round.Section("part one done"),
            round.Section("part two", game => game.PromptFinished),
            round.Section("part two done", game => game.CorrectAnswerFinished)
        );
        // The controller marks the second answer by its index in Options, so the index is taken
        // from the same round. The start times tell it where to go on in part two: prompt after a
        // wrong answer, done after the right one.
        var game = stage.Controller(
            new GP_Game_232_ChallengeController
            {
                oppOnePartTwoCorrectAns = round.Options.IndexOf(next),
                oppOnePartTwoPromptTime = prompt.Start,
                oppOnePartTwoCorrectTime = done.Start,
            }
        );
        stage.Rules.tutorialHandObject = DemoHand.Repeating(round.Turns[0].Right);
        first.Object.Add(new ObjPulse { invOmega = 1.2f, amplitude = 0.04f });
        (first.Data.shouldStayVisible, first.Data.interactionTimeOnTimeline) = (false, between.Start);
        between.Then(prompt);
        // The praise is for part one, so the marks change only after it. From then on IsPartTwo is
        // true, and the options' colliders are switched on again for the second tap.
        between
            .Speech.Say(Patter.Praise(0) + round.Lesson.Explanation)
            .Signal(game.ResetDataForSecondPartOfOppOne)
            .Signal(game.ActivateAllcollidor);
        prompt
            .Speech.Signal(game.FadeInAllOptionSprites)
            .Say(Says($"Now find {Second.English.The}.", $"Ahora busca {Second.Spanish.The}."));
        done.Speech.Say(Patter.Praise(1) + next.Choice.Naming);
        var missed = round.Section("skip of part two", game => game.SkipAnimFinished);
        missed.Speech.Say(next.Choice.Naming);
        // Waits for AnswerOutTime after clearing the answer, so that the section does not end
        // while the answer is still on its way out.
        missed.After.Signal(game.ClearAnswer).Wait(ChallengeController.AnswerOutTime);
        // A skip in part one takes the round's usual course. In part two it goes to the section
        // that names the second thing instead.
        round.Skip.Before.GoTo(missed, when: () => game.IsPartTwo);
        var other = round.Options.First(option => !option.IsRight && option != next);
        // Records part two as a turn of its own: tapping the second thing is right, and tapping
        // the remaining wrong option is the mistake.
        round.Turns.Add(new Turn(Move.Tap(next.Object), Move.Tap(other.Object)));
        // A copy at the option's home is packed in place of the option itself. The part two prompt
        // fades in all option sprites after the first thing has been packed, so the found option
        // also gets zero opacity.
        foreach (var (found, section) in ((StagedOption, Section)[])[(first, between), (next, done)])
        {
            var packed = stage.Prop(found.Look!.Whole, found.Home, parent: round.Group, order: Behind).Hidden();
            Pack(section.After.Hide(found.Object).Show(packed), packed, backpack)
                .Signal(() => found.Object.Opacity = 0, "stay in the backpack");
        }
    }
}
