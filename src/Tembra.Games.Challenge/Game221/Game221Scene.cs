/*
 * Builds the measuring game: two animals in each round, with one stick and one camera button
 * shared by the rounds. Build places these, hands them to Game_221_ChallengeController, and lets
 * WriteRound script the speech and the moments when the stick and the button appear. Scene and
 * controller meet in the animal pairs stored by round, in the methods given as signals or section
 * ends, and in the start time of the "measure" section, to which the controller jumps. Rounds with
 * an even index compare lengths with a lying stick, the others heights with an upright one, and
 * the controller alternates in the same way by challenge number.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Safari;
using static Tembra.Games.Challenge.Game221.Game_221_ChallengeController;

namespace Tembra.Games.Challenge.Game221;

/// <summary>
/// On the savanna, the child guesses which animal is longer or taller, checks with a stick, and takes its photo.
/// </summary>
public sealed class Game221Scene() : ChallengeScene(221, Setting.Savanna, new TallAndLongAnimals(level: 3))
{
    private const float AnimalSize = 3.8f;
    private const float Apart = 2.8f;
    /// <summary>
    /// One coloured band of the stick: 3.8 / 8 = 0.475. The stick that the child drags is
    /// AnimalSize long and so measures eight bands, the same as the width given to the wider
    /// animal.
    /// </summary>
    private const float StickUnit = AnimalSize / 8;
    /// <summary>
    /// ResetStick in the controller sends a lying stick to the same height as a plain -3, so the
    /// two must change together.
    /// </summary>
    private const float LyingLevel = -3;

    private static readonly Line TapIt = new("Tap that animal.", "Toca ese animal.");
    private static readonly Line Measure = new(
        "Drag the stick to check. Then press the green button.",
        "Arrastra el palo para medir. Después toca el botón verde."
    );
    private static readonly Line ThisButton = new("This button takes the photo.", "Este botón toma la foto.");

    private static readonly Sprite Line = Drawn.Sprite(
        "line for photos",
        s => s.Line("M-660-20Q-480 0-300 0H300Q480 0 660-20", new Ink(Palette.Brown), 5)
    );

    public override Sprite Icon => Pictures.Camera;

    protected override Line Story => new("We are taking photos of wild animals!", "¡Vamos de safari a tomar fotos!");

    protected override void Build(Stage stage)
    {
        var button = Button(stage);
        // The first challenge leaves the stick where it is put here, since ResetStick moves it
        // only in later ones.
        var stick = stage
            .Prop(Stick(AnimalSize), new Vector2(0, LyingLevel))
            .AsOption(new Game_221_StickInteractionController())
            .Hidden();
        stick.Require<SortingGroup>().Order = 12;
        // A faint copy that stays while the real button is hidden, so the child still sees where
        // it will come.
        var waiting = stage.Prop(Shutter(Palette.Green), button.Position, order: -1).OnPlate();
        waiting.Picture().Alpha = 0.35f;
        stage.Ending.Before.Fade(stick, 0).Fade(button.Parent!, 0).Fade(waiting, 0);
        // The pairs are stored by round index, and the controller reads them with ChallengeId - 1.
        // The side walls get no position here, because OnEnable works it out from the screen's
        // edge.
        var game = stage.Controller(
            new Game_221_ChallengeController
            {
                opportunityOtherReference = stage.Each(round => new OpportunityOtherReferences([
                    .. round.Mixed(2).Select((choice, side) => Animal(stage, round, choice, side)),
                ])),
                stick = stick,
                leftWall = new SceneObject("Left wall"),
                rightWall = new SceneObject("Right wall"),
                aboveWall = new SceneObject("Wall above") { Position = new Vector2(0, Screen.Bounds.Max.Y) },
                belowWall = new SceneObject("Wall below") { Position = new Vector2(0, Screen.Bounds.Min.Y) },
            }
        );
        // The wait of 0.8 seconds outlasts the half second for which SetIntroAnswer shows the
        // pressed look, so the button is released again before it is hidden.
        stage
            .Intro.After.Show(button.Parent!)
            .Say(ThisButton)
            .Demonstrate(Move.Tap(button))
            .Signal(game.SetIntroAnswer)
            .Sound(Sounds.Shutter)
            .Wait(0.8)
            .Hide(button.Parent!);
        var line = stage.Prop(Line, new Vector2(0, 3.6f), order: -9).Hidden();
        stage.Every(round => round.Solved.Before).Show(line);
        stage.Earns(
            round =>
                stage.Prop(
                    FrameProps.Photo(Hue.At(round.Index)).With(round.Lesson.Right[0].Picture),
                    new Vector2(stage.InRow(round, 1.4f), 3.1f),
                    size: 1.2f,
                    order: -8
                ),
            Sounds.Shutter
        );
        stage.ReunitesAnimals();
        foreach (var round in stage.Rounds)
        {
            WriteRound(round, game, button, stick);
            // Beside each other, the two lengths show which animal is the right one.
            round.Solved.Before.Hide(stick);
            // These sticks are made now but stay hidden until the round is solved, when they take
            // the place of the child's own stick.
            foreach (var (animal, _, _) in game.opportunityOtherReference[round.Index].animalReference)
                round.Solved.Before.Show(Measured(stage, round, animal).Hidden());
        }
    }

    /// <summary>The stick and the button are there only while an animal is chosen.</summary>
    private static void WriteRound(
        StagedRound round,
        Game_221_ChallengeController game,
        SceneObject button,
        SceneObject stick
    )
    {
        var (animals, post) = (game.opportunityOtherReference[round.Index].animalReference, button.Parent!);
        // Single throws unless the pair holds exactly one right and one wrong animal, so a lesson
        // that breaks this rule fails while the scene is being built.
        var (right, wrong) = (
            animals.Single(animal => animal.isCorrectAnswer).animalObject,
            animals.Single(animal => !animal.isCorrectAnswer).animalObject
        );
        // The button is right in each round because it merely hands in the choice. Whether the
        // round is solved depends on the chosen animal, which IsSolved checks.
        round.Offer(button, round.Lesson.Right[0], isRight: true);
        round.Question.Before.Hide(post).Hide(stick).Signal(game.ResetIntroQuestionVariables);
        round.Question.Speech.Say(TapIt);
        round.Question.End = game.InitQuestionFinished;

        var (measuring, reminder) = (round.Section("measure", flow => flow.QuestionFinished), round.Special);
        // The first tap on an animal makes the controller jump to this time, and that is what
        // brings up the stick, the button and the instruction.
        round.Data.challangeData.challangeAutoCompleteTime = measuring.Start;
        measuring.Speech.Show(stick).Show(post).Play(post, Motions.PopIn).Say(Measure);
        reminder.Speech.Say(round.Lesson.Question + Patter.PressGreen);
        reminder.End = game.PromptFinished;
        // The controller forgets the chosen animal after a wrong answer, so the stick and the
        // button go too. The next choice brings them back through the "measure" section.
        round
            .FailedPrompt.Speech.Clear()
            .Say(round.Lesson.Wrong[0].Naming + round.Lesson.Reminder)
            .Hide(post)
            .Hide(stick);
        round.Solved.Before.Play(right, Motions.Hop);

        // A tap on an animal answers nothing by itself, so the turn needs the button as its
        // hand-in.
        round.Turns.Add(new Turn(Move.Tap(right), Move.Tap(wrong)) { HandIn = Move.Tap(button) });
        round.Turns.Add(new Turn(Move.Tap(button)));
    }

    /// <summary>A stick that lies below an animal and is as long, or stands beside it and is as tall.</summary>
    private static SceneObject Measured(Stage stage, StagedRound round, SceneObject animal)
    {
        var (feet, body) = (animal.Position, animal.Picture().Sprite!.PaintedBounds);
        var middle = feet + body.Center;
        if (round.Index % 2 == 0)
            return stage.Prop(Stick(body.Size.X), middle with { Y = LyingLevel }, parent: round.Group);
        // X is a quarter of the feet's 2.8, so 0.7 to either side, and both upright sticks stand
        // between the animals. Stick draws horizontally, hence the body's height as its length and
        // the turn by 90 degrees.
        var upright = stage.Prop(Stick(body.Size.Y), middle with { X = feet.X / 4 }, parent: round.Group);
        upright.Rotation = 90;
        return upright;
    }

    private static Sprite Stick(float length)
    {
        const float Unit = StickUnit * Screen.PixelsPerUnit;
        var pixels = MathF.Round(length * Screen.PixelsPerUnit);
        return Drawn.Sprite(
            $"measuring stick {pixels}",
            s =>
            {
                // Three pixels larger on each side than the bands, which leaves a brown rim around
                // them.
                s.Bold(Forms.Box(-pixels / 2 - 3, -20, pixels + 6, 40, 6), new Ink(Palette.Brown), 0);
                // Bands start at the left end, and the last one is cut to what remains: a length
                // of 2.0 gives four full bands of 0.475 and a narrow fifth of 0.1.
                for (var unit = 0; unit * Unit < pixels; unit++)
                    s.Flat(
                        Forms.Box(unit * Unit - pixels / 2, -17, Math.Min(Unit, pixels - unit * Unit), 34),
                        new Ink(unit % 2 == 0 ? Palette.Red : Palette.White)
                    );
            }
        );
    }

    /// <summary>
    /// It stands above a lying stick, and beside an upright one. A golden frame shows that it is chosen.
    /// </summary>
    private static AnimalReferences Animal(Stage stage, StagedRound round, Choice choice, int side)
    {
        // Side 0 stands at X = -2.8 and side 1 at 2.8. Rounds with an even index stand higher, at
        // -2.2, which leaves room for the stick lying at -3.
        var feet = new Vector2(Apart * (2 * side - 1), round.Index % 2 == 0 ? -2.2f : -3.7f);
        // The wider picture gets the full 3.8 and the other keeps its share of it. Widths of 4 and
        // 2 give sizes of 3.8 and 1.9, so the proportion between the pictures is kept.
        var size = AnimalSize * choice.Picture.Size.X / round.Mixed(2).Max(other => other.Picture.Size.X);
        var animal = stage.Standing(choice.Picture, feet, size, round.Group).Animated(Motions.Breathe).Touchable();
        var glow = stage.Prop(
            Marks.Chosen(new Vector2(size)),
            feet + new Vector2(0, 0.47f * size),
            parent: animal,
            order: -1
        );
        glow.Picture().Enabled = false;
        // Its animalIndex stays 0 until UpdateInteractionOptionData numbers the animals of the
        // current challenge.
        animal.Add(new Game_221_AnimalInteractionController());
        return new AnimalReferences(animal, glow, round.Lesson.Right.Contains(choice));
    }

    /// <summary>A button with a camera on it.</summary>
    private static Sprite Shutter(Color color)
    {
        var button = Controls.Button($"{color} shutter", color, _ => { });
        return Mounting
            .Compose(button, Pictures.Camera, 0.62f * button.PixelSize.X / Thing.Size, Vector2.Zero)
            .Fitted(HandInOption.Size, HandInOption.Size);
    }

    private static SceneObject Button(Stage stage)
    {
        var button = new SceneObject(
            "Green button",
            new SceneObject("Place of the button", stage.Play) { Position = new Vector2(6.6f, 0.6f) }
        );
        // Both looks lie on the same spot. ShowChosen in the controller finds them by these two
        // names and enables one while it disables the other.
        stage.Prop(Shutter(Palette.Green), button.Position, parent: button).Named(HandInOption.Released.Name);
        stage
            .Prop(Shutter(Palette.Gold), button.Position, parent: button)
            .Named(HandInOption.Pressed.Name)
            .Picture()
            .Enabled = false;
        button.Add(new BoxCollider { Size = HandInOption.Released.Size });
        // One above the stick's 12, so that a stick dragged over the button does not cover it.
        button.Add(new SortingGroup { Order = 13 });
        button.Add(new InteractionManager());
        return button;
    }
}
