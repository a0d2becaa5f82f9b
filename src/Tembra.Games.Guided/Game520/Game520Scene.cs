/*
 * Builds three rounds in which things from a box fly to patches of ground beside an animal. Offer
 * lays out a round's things and returns the needed ones in the lesson's order; that order also
 * pairs them with Places, the turns and the controller's fields. The extra sections for the fish
 * are made before the controller, which takes their start times to jump to. Demonstrate and
 * MoveTheFishIn come last, because they script the timeline with the controller's own methods.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Props.OutdoorArt;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game520;

/// <summary>At the campsite, the child gives a rabbit, a fish and a moose what each needs to live.</summary>
public sealed class Game520Scene() : GuidedScene(520, Setting.Campsite, new AnimalNeeds(level: 1))
{
    private const float OptionSize = 1.5f;
    private const float BoxHeight = -2.9f;
    /// <summary>
    /// Must be large enough for every needed thing and at least one wrong one, or the lookups in
    /// Offer fail.
    /// </summary>
    private const int Offered = 5;

    private static readonly Vector2 AnimalFeet = new(2.6f, -0.9f);
    /// <summary>
    /// Said in three sections: after the pond is found, in the later prompt and after a mistake.
    /// </summary>
    private static readonly Line FindFood = new(
        "Now find everything that the fish can eat.",
        "Ahora busca todo lo que puede comer el pez."
    );

    /// <summary>For an animal's three needs, in the lesson's order.</summary>
    private static readonly (Vector2 At, float Scale)[] Places =
    [
        (new(-2.4f, -0.2f), 2),
        (new(-0.1f, 0.2f), 0.8f),
        (new(0.7f, -0.8f), 0.8f),
    ];

    /// <summary>
    /// The smaller, lighter oval over the darker one leaves a rim around the patch.
    /// </summary>
    private static readonly Sprite Patch = Drawn.Sprite(
        "bare patch",
        s =>
        {
            s.Flat(Oval(0, 36, 56, 18), 0xB98A55);
            s.Flat(Oval(0, 38, 51, 14), 0xD9B27C);
        }
    );

    /// <summary>
    /// Drawn around the origin, so that FishInBucket can set it right at the bucket's opening.
    /// </summary>
    private static readonly Sprite Water = Drawn.Sprite(
        "water in a bucket",
        s =>
        {
            s.Flat(Oval(0, 0, 57, 12), 0x7FDBFF);
            s.Line("M-44 1Q-34-4-24 1M22 4Q32-1 42 3", Ink.White, 3);
        }
    );

    /// <summary>Half as tall as a moose.</summary>
    private static readonly Sprite RabbitAtHome = Composed.Painted(
        "rabbit at its hole",
        200,
        200,
        canvas =>
        {
            // The hole is drawn first, so the rabbit stands in front of it.
            canvas.DrawFitted(Pictures.Hole, Composed.Around(-20, 30, 150, 130));
            canvas.DrawFitted(Pictures.Rabbit, Composed.Around(56, 50, 84, 96));
        }
    );

    /// <summary>With the water that it was given.</summary>
    private static readonly Sprite MooseAtHome = Composed.Painted(
        "moose at its pond",
        230,
        200,
        canvas =>
        {
            canvas.DrawFitted(Actor.Moose.Portrait, Composed.Around(-44, 0, 190, 190));
            canvas.DrawFitted(Pictures.Pond, Composed.Around(56, 48, 116, 116));
        }
    );

    public override Sprite Icon => Actor.Moose.Portrait;

    protected override Line Story => new("Animals are coming to live here!", "¡Unos animales vienen a vivir aquí!");

    /// <summary>
    /// The fish and moose rounds are picked by position, here and in the controller's challenge
    /// numbers 2 and 3, so the count and order must agree with both.
    /// </summary>
    protected override int RoundCount => 3;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        var (rabbitRound, fishRound, mooseRound) = (stage.Rounds[0], stage.Rounds[1], stage.Rounds[2]);
        // Comes before the targets, the controller and the demonstration, since it fills each
        // round's options and turns as well as returning the needed things.
        var needs = stage.Each(round => Offer(stage, round));
        var targets = stage.Each(round => new TargetObject([.. Places.Select(place => Target(stage, round, place))]));
        // Kept in round order: the controller makes animals[1], the fish, leap into its pond, and
        // each animal hops when its own round is answered.
        var animals = stage.Each(round =>
            round == fishRound ? FishInBucket(stage, round)
            : round == mooseRound ? stage.Standing(Actor.Moose.Portrait, AnimalFeet, size: 3.6f, round.Group)
            : stage.Standing(round.Lesson.Shown[0], AnimalFeet, size: 2, round.Group)
        );
        // These sections lie outside the usual run of the round. The controller jumps to the first
        // when the pond is found, uses the second for a wrong answer after that, and takes the
        // third as the prompt while worms are still wanted.
        var (pondFound, notFood, wormPrompt) = (
            fishRound.Section("pond found", game => game.PromptFinished),
            fishRound.Section("not food", game => game.IncorrectAnswerFinished),
            fishRound.Section("prompt for worms", game => game.PromptFinished)
        );

        // Index 0 of the fish's needs is the pond, 1 and 2 the worms. Both of the moose's sets
        // share needs[2][0], so that thing plus either plant completes the round, and the
        // controller sends the spare plant to its place by itself.
        var game = stage.Controller(
            new Override_GP_Game_520_ChallengeController
            {
                targetObject = targets,
                opp2PromptBTime = wormPrompt.Start,
                opp2PondJumpTime = pondFound.Start,
                notFoodTime = notFood.Start,
                opp2Pond = needs[1][0],
                opp2Worms = needs[1][1],
                opp2GreenWorms = needs[1][2],
                Opp2CorrectOptions = needs[1],
                Fish = animals[1],
                Opp3CorrectOptions = needs[2],
                minRequiredAnswers1 = [needs[2][0], needs[2][1]],
                minRequiredAnswers2 = [needs[2][0], needs[2][2]],
            }
        );
        Fixtures.SharedRewards();
        stage.OwnSubjects();
        // One picture for each round, in order. The rabbit's and the moose's already hold their
        // first need, the hole and the water, which is why the row of food below skips it.
        stage.Reunites(
            [RabbitAtHome, Reunion.AtHome(Pictures.TropicalFish), MooseAtHome],
            level: -3,
            size: 2.8f,
            step: 3
        );
        // What they eat lies before them.
        stage.Reunites(
            round => Groups.Line([.. round.Lesson.Right.Skip(1).Select(food => food.Picture)]),
            level: -4.1f,
            size: 1.7f,
            step: 3
        );
        stage.Keyboard = new Override_GP_Game_520_KeyboardAccessibilityManager();
        // Order -15 puts the land behind the patches at -14 and the box at -9.
        stage.Prop(Land, new Vector2(0, -0.45f), order: -15);
        stage.HowToPlay = Patter.TapIt;
        // WiggleOption passes over a thing whose collider is off, so what has already been found
        // is not pointed out again.
        stage.PointOutOptions(game.WiggleOption);
        foreach (var round in stage.Rounds)
        {
            // Once everything has found its place, the box is empty.
            var box = stage.Prop(
                Cards.Blank(Hue.Pink, 780, 168),
                new Vector2(0, BoxHeight),
                parent: round.Group,
                order: -9
            );
            round.Solved.Before.Fade(box, 0);
            round.Correct.After.Play(animals[round.Index], Motions.Hop).Sound(Sounds.Munch).Wait(1);
        }

        // The patches are in the same order as the turns that Offer added, so each demonstrated
        // thing flies to its own place.
        Demonstrate(game, rabbitRound, targets[0].TargetObjects);
        notFood.Speech.Say(Patter.TryAgain + FindFood);
        MoveTheFishIn(stage, game, pondFound, wormPrompt);

        // Water and one of the two plants are enough.
        mooseRound.Turns.RemoveAt(mooseRound.Turns.Count - 1);
    }

    /// <summary>Lays a round's things out in the box, and gives back the needed ones in the lesson's order.</summary>
    private static SceneObject[] Offer(Stage stage, StagedRound round)
    {
        // The demonstration answers the options from left to right.
        var choices =
            round.Number == 1 ? [.. round.Lesson.Right.Concat(round.Lesson.Wrong).Take(Offered)] : round.Mixed(Offered);
        // In round 1 the right things come first, so with three needs they take the first three
        // places and two wrong things the rest.
        foreach (var (choice, place) in choices.Zip(Layout.Row(BoxHeight, width: 9.2f).Places(Offered, 0)))
        {
            var thing = stage.Prop(choice.Picture, place, OptionSize, round.Group).AsOption();
            Unseen(thing);
            round.Offer(thing, choice, round.Lesson.Right.Contains(choice));
        }

        // Follows the lesson's order and not the order in the box, which is mixed after round 1.
        // First throws if a needed thing was not among those offered.
        SceneObject[] needs =
        [
            .. round.Lesson.Right.Select(need => round.Options.First(option => option.Choice == need).Object),
        ];
        var wrong = Move.Tap(round.Options.First(option => !option.IsRight).Object);
        // One turn for each need, all with the same wrong tap. Demonstrate later keeps only the
        // last turn of round 1, and Build drops the last one of the moose's round.
        round.Turns.AddRange(needs.Select(need => new Turn(Move.Tap(need), wrong)));
        return needs;
    }

    /// <summary>
    /// The patch is more than decoration: the controller reads its position and scale as the end of
    /// the flight.
    /// </summary>
    private static SceneObject Target(Stage stage, StagedRound round, (Vector2 At, float Scale) place)
    {
        var patch = stage.Prop(Patch, place.At, parent: round.Group, order: -14);
        // A thing takes on this scale as it lands, so the first place, at 2, shows its thing far
        // larger than the others at 0.8.
        patch.Scale = new Vector2(place.Scale);
        return patch;
    }

    private static SpriteRenderer Unseen(SceneObject thing)
    {
        thing.Picture().Alpha = 0;
        return thing.Picture();
    }

    /// <summary>
    /// The hand shows each need in turn. The last is left to the end of the question, as in any demonstration.
    /// </summary>
    private static void Demonstrate(
        Override_GP_Game_520_ChallengeController game,
        StagedRound round,
        SceneObject[] targets
    )
    {
        // Zip pairs the first turn with the first patch and so on. The turns may be removed only
        // after the loop, because changing the list while it is being read would throw.
        foreach (var (turn, target) in round.Turns.Zip(targets))
        {
            // Earlier turns are tapped by the hand after the question, each followed by
            // QuestionFinished. The last has no tap here and only adds its flight to the correct
            // answer's section.
            var steps =
                turn == round.Turns[^1]
                    ? round.Correct.Before
                    : round.Question.After.Demonstrate(turn.Right).Signal(game.QuestionFinished);
            // The closing wait equals the flight, so the next step starts when the thing has
            // landed: 0.3 and 0.35 make 0.65 seconds.
            steps
                .Wait(0.3)
                .Signal(() => game.CorrectAnswerAnimation(turn.Right.Thing, target), $"fly to {target.Name}")
                .Wait(Override_GP_Game_520_ChallengeController.FlightTime);
        }
        // Of three turns this removes the first two, which the hand has already played.
        round.Turns.RemoveRange(0, round.Turns.Count - 1);
    }

    /// <summary>
    /// Layers the fish between the bucket (21) and the water (23), so it looks half sunk. Bucket
    /// and water take the fish's picture as their leader in fading, and only the fish is returned,
    /// since it alone leaps.
    /// </summary>
    private static SceneObject FishInBucket(Stage stage, StagedRound round)
    {
        var fish = stage.Prop(
            Pictures.TropicalFish,
            AnimalFeet + new Vector2(0, 2.05f),
            size: 1.3f,
            round.Group,
            order: 22
        );
        stage
            .Standing(Pictures.Bucket, AnimalFeet, size: 2, round.Group, order: 21)
            .Add(new FadesWith { Leader = fish.Picture() });
        stage
            .Prop(Water, AnimalFeet + new Vector2(0.02f, 1.67f), parent: round.Group, order: 23)
            .Add(new FadesWith { Leader = fish.Picture() });
        return fish;
    }

    /// <summary>The fish leaves its bucket once it has a pond, and only then asks for its worms.</summary>
    private static void MoveTheFishIn(
        Stage stage,
        Override_GP_Game_520_ChallengeController game,
        Section pondFound,
        Section wormPrompt
    )
    {
        var (round, fish) = (stage.Rounds[1], game.Fish);
        // Worked out from the pond's place on the ground, because the pond itself is still in the
        // box while this is scripted: (-2.4, -0.2) plus (0, -0.6) gives (-2.4, -0.8).
        var water = Places[0].At + Override_GP_Game_520_ChallengeController.ToWater;
        // The rocking goes on until the controller stops it, which it does on any answer and when
        // a worm is tapped too early.
        foreach (var section in (Section[])[round.Question, round.Prompt])
            section.After.Signal(() => game.WiggleOptionInfinite(game.opp2Pond), "rock the pond");
        // The round's usual prompt is cleared first, or it would be spoken along with this one.
        round
            .Prompt.Speech.Clear()
            .Say(
                new Line(
                    "The fish needs a home first. Where can it swim?",
                    "Primero, el pez necesita un hogar. ¿Dónde puede nadar?"
                )
            );
        // The first wait is a little longer than the 0.35 of a flight. The second lasts as long as
        // the leap, so that sound and splash come as the fish lands.
        pondFound
            .Before.Wait(0.4)
            .Move(fish, water, 0.8, hop: 2)
            .Wait(0.8)
            .Sound(Sounds.Splash)
            .Effect(Fx.Splash, water);
        pondFound.Speech.Say(
            new Line("The fish has a pond to swim in!", "¡El pez ya tiene un estanque para nadar!") + FindFood
        );
        wormPrompt.Speech.Say(FindFood);
        // Each call rocks its worms only while they are unfound, so once one kind has been given
        // only the other moves.
        foreach (var section in (Section[])[pondFound, wormPrompt])
            section.After.Signal(game.WiggleWorm).Signal(game.WiggleGreenWorm);
    }
}
