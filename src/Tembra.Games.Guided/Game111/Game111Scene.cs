/*
 * Builds a spaceship engine with shaped holes, a table of parts, and a green button to press last.
 * Build places what the rounds share, creates the controller, calls WriteRound for each round, and
 * then ties the demonstration and the reunion to what the rounds hold. WriteRound pairs each part
 * with a hole, records the turns in the order of the lesson's quantities, and wires the way back
 * from a mistake through two timeline sections. Parts must be offered in turn order and the button
 * after them, because the controller compares an option's sequence number with its step count.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game111;

/// <summary>
/// On the spaceship, the child fits shaped parts into the engine in the order told, and switches it on.
/// </summary>
public sealed class Game111Scene() : GuidedScene(111, Setting.SpaceStation, new FollowingDirections(level: 2))
{
    private const float PartSize = 1.55f;
    private const float TableTop = -2.9f;
    private static readonly Vector2 Engine = new(0, 1.5f);
    private static readonly Vector2 Switch = Engine + new Vector2(3.3f, -0.35f);
    private static readonly Ink Steel = 0x6F7FB8;
    private static readonly Line Last = new("Last, press the green button.", "Al final, toca el botón verde.");
    private static readonly Line NotYet = new("That one comes later.", "Eso viene después.");

    private static readonly Sprite Casing = Composed.Drawn(
        "spaceship engine",
        740,
        470,
        s =>
        {
            s.Bold(Box(220, 130, 60, 100, 8).Paired, Steel.Dark(0.2f), 5);
            s.Bold(Box(-364, -170, 728, 320, 34), Steel, 9);
            s.Flat(Box(-338, -66, 504, 186, 20), Steel.Light(0.75f));
            // Five dark sockets, 96 apart and 118 above the middle. WriteRound lays its lamps over
            // them at 1.2 apart and 1.475 up, which is the same at 80 drawing units to one stage
            // unit, so both places must change together.
            for (var lamp = -2; lamp <= 2; lamp++)
                s.Flat(Disc(lamp * 96, -118, 30), Ink.Dusk);
        }
    );
    private static readonly Sprite Lamp = Composed.Drawn("engine lamp", 140, 140, s => s.LitLamp(25, Paints.Lemon));

    private static readonly Sprite Helmet = Drawn.Sprite(
        "space helmet",
        s =>
        {
            s.Flat(Oval(0, 0, 65, 52), Ink.White.Alpha(0.16f));
            s.Edge(Oval(0, 0, 65, 52), Paints.Steel.Light(0.5f), 5);
            s.Line("M-49-8Q-44-28-22-37", Ink.White, 6);
            s.Bold(Box(-34, 42, 68, 15, 7), Paints.Steel.Light(0.5f), 3);
        }
    );

    public override Sprite Icon => Pictures.Rocket;
    protected override Line Story => new("Our spaceship needs fixing!", "¡Hay que arreglar nuestra nave!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        stage.Prop(Casing, Engine, order: -12);
        var table = stage.Prop(
            stage.Furniture.Table(560, 90).WithPivot(0.5f, 0.93f),
            new Vector2(-1.3f, TableTop),
            order: -8
        );
        var dog = stage.Standing(Pictures.Dog, new Vector2(4, -3.8f), size: 2.1f);
        stage.Prop(Helmet, dog.Position + new Vector2(-0.26f, 1.45f), parent: dog, order: 1);
        stage.Standing(Pictures.Toolbox, new Vector2(2.65f, -3.75f), size: 0.85f, order: -9);
        var game = stage.Controller(
            new GP_Game_111ChallengeController
            {
                dogAnimator = dog.Add(
                    new Animator
                    {
                        States = new AnimationSet(Motions.Breathe).OnTrigger(
                            GP_Game_111ChallengeController.HappyDog,
                            Motions.Hop
                        ),
                    }
                ),
            }
        );

        // The demonstration's steps are recorded under its own number, so it counts as a challenge like the others.
        (stage.Rules.gameType, stage.Rules.isFirstOppTutorial) = (GameCategory.DragDrop, false);
        stage.Keyboard = new InTurnKeyboard();
        (stage.RevealOptions, stage.HowToPlay) = (
            game.FadeInAllOption,
            new Line("Drag each part to its place.", "Arrastra cada pieza a su lugar.")
        );
        foreach (var round in stage.Rounds)
            WriteRound(stage, round, game);
        // This has to follow WriteRound, which fills the turns. With three parts there are four
        // turns, so three steps are worked through here, each ending in QuestionFinished, which
        // brings the next demonstration.
        stage
            .Rounds[0]
            .WorksThrough(stage.Rounds[0].Turns.Count - 1, (steps, _, _) => steps.Signal(game.QuestionFinished));
        stage.Intro.After.Signal(game.SwitchToSecondSpriteResolver);
        // The parts that were fitted earlier stand on cards before the engine.
        stage.Reunites(
            stage
                .Rounds.SkipLast(1)
                .Select(round =>
                    Cards
                        .Blank(Hue.At(round.Index), width: 260, height: 130)
                        .With(Groups.Line([.. round.Lesson.Quantities.Select(part => part.Thing.Sprite)]))
                ),
            level: -3.8f,
            step: 1.8f,
            size: 1.7f,
            middle: -1.6f
        );
        // The rocket takes the place of the green button, which every round fades out in the same
        // part of the ending.
        var ready = stage.Prop(Pictures.Rocket, Switch, size: 1.6f).Hidden();
        stage.Ending.Before.Show(ready).Play(ready, Motions.PopIn);
        stage.Ending.Before.Fade(table, 0).Signal(game.SwitchToFirstSpriteResolver).Sound(Sounds.Rocket);
    }

    private static void WriteRound(Stage stage, StagedRound round, GP_Game_111ChallengeController game)
    {
        // This option is tapped while the parts are dragged, so it carries its own option type.
        var button = stage
            .GreenPicture(Switch, size: 1.7f, round.Group)
            .OnPlate()
            .AsOption(new GP_Game_111InteractionManager { optionType = GameCategory.OptionSelection });
        var count = round.Lesson.Quantities.Count;
        // Homes are the places on the table and holes those in the engine, one of each per part.
        var (homes, holes) = (
            Layout.Row(TableTop, 6.6f, x: -1.3f).Places(count, 0),
            Layout.Row(Engine.Y - 0.35f, 6, x: -1.05f).Places(count, 0)
        );
        // A mistake runs through two sections: WrongAnswerGiven jumps to "too soon", whose signal
        // jumps to challengeSpecialAnimTime, the start of this one, whose signal is
        // IncorrectAnswerFinished.
        var again = round.Section("directions again", _ => game.IncorrectAnswerFinished);
        again.Speech.Say(round.Lesson.Reminder + Last);
        round.Data.challangeData.challengeSpecialAnimTime = again.Start;
        List<SceneObject> parts = [];
        // The list is still empty here and is filled by the loop below; the condition reads it
        // later. As the fitted pictures start hidden, the button stays dim until the last part is
        // in.
        button.DimUntil(() => parts.TrueForAll(part => part.Active));
        stage.Ending.Before.Fade(button, 0);
        var tooSoon = round.Section("too soon", _ => game.JumpTOIncorrectClip);
        tooSoon.Speech.Say(NotYet);
        foreach (var (step, (thing, _)) in round.Lesson.Quantities.Index())
        {
            var hole = stage.DropZone(holes[step], thing.Sprite.Silhouette(), PartSize, round.Group);
            var fitted = stage.Prop(thing, hole.Position, PartSize, round.Group).Hidden();
            Fx.Sparkle.Create(fitted);
            parts.Add(fitted);
            // Turns a height for the feet into one for the middle of the picture, so that parts of
            // different shapes all rest on the table. With feet at 0.1 of the height, the part is
            // raised by 1.55 * 0.4 = 0.62.
            var raised = PartSize * (0.5f - thing.Sprite.OnItsFeet().Pivot.Y);
            // The round number shifts the parts along the table, so that their order there need
            // not give away the order of the steps. With three parts in round 1, steps 0, 1 and 2
            // stand at places 1, 2 and 0, while the holes keep the order of the steps.
            var part = stage
                .Prop(thing, homes[(step + round.Number) % count] + Vector2.UnitY * raised, PartSize, round.Group)
                .AsOption(new GP_Game_111InteractionManager());
            round.Offer(part, Choices.Of(thing), isRight: true).DropsOn([hole], hole, fitted, tooSoon);
            round.Turns.Add(new Turn(Move.Drag(part, hole)));
        }
        // Each drag takes the following drag as its wrong move: of A, B and C, A gets B, B gets C,
        // and C gets none here. The button's turn is added later and so plays no part. The copy
        // made by ToList is needed because writing to a list while it is being enumerated throws.
        foreach (var (step, later) in round.Turns.Skip(1).Index().ToList())
            round.Turns[step] = round.Turns[step] with { Wrong = later.Right };
        round.Offer(button, new Choice("button", Controls.GreenButton, NotYet), isRight: true);
        round.Turns.Add(new Turn(Move.Tap(button)));
        // This must come after the button is offered, or the button would lack the time that
        // WrongAnswerGiven jumps to.
        round.Options.ForEach(option => option.Data.overrideQuestionTimeOnTimeline = tooSoon.Start);
        round.Question.Speech.Say(Last);
        round.Prompt.Speech.Clear().Say(round.Lesson.Question + Last);
        round.StillToDo = done =>
            FollowingDirections.Directions(round.Lesson.Quantities.Select(part => part.Thing), done) + Last;
        // Round index 0 lights the lamp at the far left, -2.4 from the middle, and index 2 the one
        // in the middle.
        var lamp = stage.Prop(Lamp, Engine + new Vector2(1.2f * (round.Index - 2), 1.475f)).Hidden();
        round.Solved.Story.Show(lamp).Sound(Sounds.Robot);
        round.Correct.Before.Signal(game.PlayDogAnimation);
    }
}
