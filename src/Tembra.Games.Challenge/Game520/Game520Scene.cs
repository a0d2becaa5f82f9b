using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game520;

/// <summary>
/// At the campsite, the child furnishes a clearing for the animals, and then finds what each of them needs.
/// </summary>
public sealed class Game520Scene() : ChallengeScene(520, Setting.Campsite, new AnimalNeeds(level: 1))
{
    private const float PanelLevel = -2.95f;
    private const float ButtonSize = 1.8f;
    private const int Animals = 3;
    private const float HomeStep = 2.35f;
    private const double PanelFadeTime = 0.3;
    private static readonly Vector2 Clearing = new(0, -0.45f);
    private static readonly Vector2 BesideAnimal = new(1.5f, 0.3f);

    /// <summary>
    /// What the clearing can be given: where each thing then stands, and how large. Nothing that an animal is found to
    /// need later is there already.
    /// </summary>
    private static readonly (Thing Thing, Vector2 Feet, float Size)[] Furnishings =
    [
        (Pictures.Log, new(1.8f, -1.4f), 1.7f),
        (Pictures.Tree, new(-3.2f, -0.2f), 2.6f),
        (Pictures.Mushroom, new(-0.2f, -1.85f), 0.85f),
        (Pictures.Sunflower, new(-2.1f, -1.4f), 1.4f),
        (Pictures.PineTree, new(3.3f, -0.2f), 2.6f),
        (Pictures.Daisy, new(-3.7f, -1), 0.9f),
        (Pictures.Rock, new(1.6f, 0), 1.1f),
        (Pictures.Tulip, new(3.5f, -1.1f), 0.9f),
    ];

    /// <summary>A fish has to travel in water, but no jar is a home: it waits there for its pond.</summary>
    private static readonly Sprite FishInJar = Jar("fish in a jar", Pictures.Fish);

    private static readonly Sprite EmptyJar = Jar("jar of water");

    private static readonly Line Furnish = new(
        "Drag things onto the grass to make them a home.",
        "Arrastra cosas al pasto para hacerles un hogar."
    );
    private static readonly Line Enough = new(
        "Is their home ready? Tap thumbs up for yes, or thumbs down for no.",
        "¿Ya está listo su hogar? Si ya está, toca el pulgar arriba. Si no, toca el pulgar abajo."
    );
    private static readonly Line AddMore =
        new Line("You can add more things.", "Puedes poner más cosas.") + Patter.PressGreen;

    public override Sprite Icon => Actor.Moose.Portrait;

    protected override Line Story =>
        new("Three animals have come to live here!", "¡Tres animales vinieron a vivir aquí!");

    protected override int RoundCount => 2 * Animals;

    /// <summary>Each animal is asked about twice: for its home or water, and later for its food.</summary>
    protected override Round Adapted(Round round, int challenge)
    {
        var animal = Array.Find(
            [Pictures.Rabbit, Pictures.Fish, Pictures.Moose],
            thing => thing.Sprite == round.Shown[0]
        )!;
        return round with
        {
            Question =
                challenge <= Animals
                    ? Wording.Says($"What does {animal.English.The} need?", $"¿Qué necesita {animal.Spanish.The}?")
                    : Wording.Says($"What can {animal.English.The} eat?", $"¿Qué puede comer {animal.Spanish.The}?"),
            Shown =
            [
                animal != Pictures.Fish ? Actor.Playing(animal)?.Portrait ?? animal
                : challenge <= Animals ? FishInJar
                : Reunion.AtHome(animal),
            ],
            Reminder = round.Hint,
            Right = [round.Right[(challenge - 1) / Animals]],
        };
    }

    protected override void Build(Stage stage)
    {
        stage.Prop(OutdoorArt.Land, Clearing, order: -25);
        var panel = stage.Prop(Cards.Blank(Hue.Blue, 860, 164), new Vector2(0, PanelLevel), order: -9);
        stage.Reunites(
            [Pictures.Hole, Actor.Rabbit.Portrait, Reunion.AtHome(Pictures.Fish), Actor.Moose.Portrait],
            level: -3,
            size: 2.4f,
            step: HomeStep
        );
        // What they eat lies before them, but not before the hole.
        stage.Reunites(
            stage.Rounds.Skip(Animals).Select(round => round.Lesson.Right[0].Picture),
            level: -4,
            size: 0.9f,
            step: HomeStep,
            middle: HomeStep / 2
        );
        var animals = stage.Subjects(
            new()
            {
                IsBare = true,
                Area = Bounds.Around(new Vector2(0, 0.7f), new Vector2(2.6f)),
                Motion = Motions.Breathe,
            }
        );
        Array.ForEach(animals, animal => animal[0].Owner.OnShadow(-11));
        stage.Options(
            new()
            {
                Count = 4,
                IsBare = true,
                Size = new(1.55f),
                Layout = Layout.Row(PanelLevel, width: 9),
                FreshEachRound = true,
                Input = () => new Game_520InteractionManager { sceneObject = true },
            }
        );

        var (intro, visitors) = (new SceneObject("Intro things", stage.Play), new SceneObject("Visitors", stage.Play));
        foreach (var round in stage.Rounds.Take(Animals))
            stage.Standing(
                round.Lesson.Shown[0],
                new Vector2(1.7f * (round.Index - 1), 0.2f),
                2.1f,
                visitors,
                order: -18
            );
        stage.Rounds[0].Prepare(() => visitors.Active = false);
        var places = Layout.Row(PanelLevel, width: 10.4f).Places(Furnishings.Length, 0);
        Section[] prompts =
        [
            .. ((Line[])[Furnish, Enough, AddMore]).Select(line => Saying(stage, "intro prompt", line)),
        ];
        Section[] continuations =
        [
            .. Enum.GetValues<Continuation>().Select(way => Saying(stage, $"{way}", LineFor(way))),
        ];
        var game = stage.Controller(
            new Game_520ChallengeController
            {
                introRepeatPromptTiming = [.. prompts.Select(section => section.Start)],
                introNextQuestionTiming = [.. continuations.Select(section => section.Start)],
                greenButton = Button(stage, Controls.GreenButton, new Vector2(6.6f, 0.6f), intro).Unseen(),
                thumbsUpButton = Button(stage, Thumb(isUp: true), new Vector2(-1.3f, 3.4f), intro).Hidden(),
                thumbsDownButton = Button(stage, Thumb(isUp: false), new Vector2(1.3f, 3.4f), intro).Hidden(),
                sockatingSound = Sounds.Click,
                introInfo =
                [
                    .. Furnishings.Zip(
                        places,
                        (one, place) =>
                            new IntroObjectInfo(
                                stage
                                    .Prop(one.Thing, place, size: 1.15f, intro)
                                    .AsOption(new Game_520InteractionManager()),
                                stage
                                    .Standing(one.Thing, one.Feet, one.Size, order: -16 - (int)(2 * one.Feet.Y))
                                    .Hidden()
                            )
                    ),
                ],
            }
        );
        stage.Intro.Speech.Say(Story + Furnish);
        var ready = Saying(stage, "the home may be ready", Patter.PressGreen);
        prompts[0].After.GoTo(ready, when: () => game.isGreenButtonActive);
        foreach (var section in prompts.Append(ready).Append(stage.Intro))
            section.End = game.IntroQuestionFinished;
        foreach (var way in Enum.GetValues<Continuation>())
            Continue(continuations[(int)way], way, game, intro);
        foreach (var way in (Continuation[])[Continuation.Finished, Continuation.FinishedWithButton])
            continuations[(int)way].Before.Fade(panel, 0).Play(visitors, Motions.Hop);
        WriteIntroTurns(stage, game);

        foreach (var round in stage.Rounds)
        {
            round.Prepare(() => panel.FadeTo(1, PanelFadeTime));
            round.Solved.Before.Move(round.Right.Object, BesideAnimal, 0.6, hop: 0.5f).Fade(panel, 0, PanelFadeTime);
            if (round.Lesson.Shown[0] == FishInJar)
                MoveIn(round, animals[round.Index][0]);
            round.FailedPrompt.Speech.Clear().Say(Patter.TryAgain + round.Lesson.Reminder);
        }
    }

    /// <summary>The fish leaves its jar for the pond.</summary>
    private static void MoveIn(StagedRound round, SpriteRenderer jar)
    {
        round
            .Solved.Before.Wait(0.6)
            .Signal(() => Turn(jar, EmptyJar), "the fish leaves its jar")
            .Signal(
                () => Turn(round.Right.Object.Picture(), Reunion.AtHome(Pictures.Fish)),
                "the fish swims in its pond"
            );

        static void Turn(SpriteRenderer thing, Sprite into)
        {
            var size = thing.Sprite!.Size;
            thing.Sprite = into.Fitted(size.X, size.Y);
        }
    }

    private static Sprite Jar(string name, Thing? inside = null) =>
        Composed.Painted(
            name,
            Thing.Size,
            Thing.Size,
            canvas =>
            {
                var s = new Sketch(canvas);
                s.Bold(Box(-42, -50, 84, 104, 20), Ink.White.Alpha(0.6f), 3);
                s.Flat(Box(-39, -26, 78, 77, 17), new Ink(Palette.Sky));
                s.Bold(Oval(0, -50, 44, 7), Ink.White.Alpha(0.6f), 3);
                if (inside is not null)
                    canvas.DrawFitted(inside, Composed.Around(0, 14, 66, 66));
            }
        );

    private static Line LineFor(Continuation way) =>
        way switch
        {
            Continuation.FirstPartUnaided or Continuation.FirstPartWithButton => Enough,
            Continuation.ThumbsDown => new Line("Then let's keep going!", "¡Entonces sigamos!") + AddMore,
            Continuation.ThumbsUp => new Line("I like it, too!", "¡A mí también me gusta!") + AddMore,
            _ => new(
                "Here come the animals. Let's find what they need!",
                "Ya vienen los animales. ¡Vamos a buscar lo que necesitan!"
            ),
        };

    private static Section Saying(Stage stage, string name, Line line)
    {
        var section = stage.Script.Section(name);
        section.Speech.Say(line);
        return section;
    }

    /// <summary>Shows only the buttons that belong to what follows.</summary>
    private static void Continue(Section section, Continuation way, Game_520ChallengeController game, SceneObject intro)
    {
        section.End = game.IntroQuestionFinished;
        switch (way)
        {
            case Continuation.FirstPartUnaided or Continuation.FirstPartWithButton:
                section.Before.Hide(game.greenButton).Show(game.thumbsUpButton).Show(game.thumbsDownButton);
                break;
            case Continuation.ThumbsDown or Continuation.ThumbsUp:
                section
                    .Before.Hide(game.thumbsUpButton)
                    .Hide(game.thumbsDownButton)
                    .Show(game.greenButton)
                    .Signal(game.FadeInGreenButton);
                section.After.Signal(game.GreenButtonActive);
                break;
            default:
                section.Before.Sound(Sounds.Magic).Fade(intro, 0);
                section.After.Hide(intro);
                section.End = game.IntroFinished;
                break;
        }
    }

    private static void WriteIntroTurns(Stage stage, Game_520ChallengeController game)
    {
        Move Place(int thing) => Move.Drag(game.introInfo[thing].interactingObjects, Clearing);
        bool Waits() =>
            game.IntroSegmentPlaying
            && StaticGameValues.CanClickGameOptions
            && game.timeLineControllerInstance.isTimelinePaused;

        var green = Move.Tap(game.greenButton);
        foreach (
            var move in (Move[])
                [
                    Place(0),
                    Place(1),
                    Place(2),
                    Place(3),
                    green,
                    Move.Tap(game.thumbsDownButton),
                    Place(4),
                    Place(5),
                    green,
                ]
        )
            stage.Key.Intro.Add(new Turn(move) { When = () => Waits() && (move != green || game.isGreenButtonActive) });
    }

    private static SceneObject Button(Stage stage, Sprite picture, Vector2 at, SceneObject parent)
    {
        var button = stage.Prop(picture, at, ButtonSize, parent).Touchable();
        button.Require<Collider>().Enabled = false;
        button.Add(new Game_520InteractionManager { isButton = true });
        return button;
    }

    private static Sprite Thumb(bool isUp) =>
        Controls.Button(
            isUp ? "thumbs up" : "thumbs down",
            isUp ? Palette.Blue : Palette.Orange,
            s =>
            {
                using var turned = s.At(0, 0, degrees: isUp ? 0 : 180);
                s.Flat(Box(-28, -6, 12, 32, 3) + Box(-12, -8, 40, 34, 9) + Tube("M-5 0L4-26", 14), Ink.White);
            }
        );
}
