/*
 * Builds a kitchen game of three rounds, each with three stages: tap the right pizza, drag it into
 * the oven, drag its number to the sign. Dress makes one round's options, drop zones and stage
 * script, and Build then feeds the start times of those scripts to the controller, so Dress must
 * run first. The controller and this scene share one rule about the order of options: the right
 * pizza is first, the other pizzas follow, then the wrong labels, and the right label is last.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Guided.Sets.ThreeStages;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Guided.Game393.GP_Game_393ChallengeController;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Guided.Game393;

/// <summary>
/// In the kitchen, the child finds the pizza with so many tomatoes, slides it into the oven and labels it with its
/// number.
/// </summary>
public sealed class Game393Scene() : GuidedScene(393, Setting.Kitchen, new FindTheGroup(level: 3, Pictures.Tomato))
{
    /// <summary>
    /// Each round offers seven options: indexes 0 to 2 are pizzas and 3 to 6 are labels. The slices
    /// in Build and the picks in Dress rely on this split.
    /// </summary>
    private const int Pizzas = 3;
    private const int Labels = 4;
    private const float PizzaSize = 2;
    private const float LabelSize = 1.3f;
    private static readonly Vector2 Mouth = new(0, 0.5f);
    private static readonly Vector2 Nail = new(3.5f, 1.4f);
    private static readonly Line Bake = new("Drag that pizza into the oven.", "Arrastra esa pizza al horno.");
    private static readonly Line Label = new(
        "How many tomatoes are on it? Drag that number to the oven's sign.",
        "¿Cuántos tomates tiene? Arrastra ese número al letrero del horno."
    );

    public override Sprite Icon => Pictures.Pizza;
    protected override Character Host => Character.Qaro;
    protected override Line Story => new("It is pizza day!", "¡Hoy es día de pizza!");
    /// <summary>
    /// The quiet challenge is number 3, so it is also the last round, and scripts[2] and Rounds[2]
    /// in Build refer to it.
    /// </summary>
    protected override int RoundCount => QuietChallenge;

    protected override void Build(Stage stage)
    {
        stage.Prop(Kitchen.BrickOven, Mouth, order: -9);
        stage.Prop(stage.Furniture.Table(650, 60).WithPivot(0.5f, 1), new Vector2(0, -3.5f), order: -9).OnShadow(-10);
        stage.Prop(stage.Furniture.Tray(660, 190), new Vector2(0, -2.45f), order: -8);
        // One hidden parent for each round's sign, labels and board. The controller activates it
        // when stage index 2 begins, so nothing of the last stage can be seen or used earlier.
        var labelling = stage.Each(round => new SceneObject("Labelling", round.Group).Hidden());
        var scripts = stage.Each(round => Dress(stage, round, labelling[round.Index]));
        // The lists are cut to fit the controller's indexing. Jumps are looked up by ChallengeId -
        // 2, so the first script is skipped and challenge 2 finds scripts[1] at index 0. Of the
        // seven options, 1 and 2 are the wrong pizzas that fade when labelling begins, and 3 to 5
        // the wrong labels that fade after it.
        var game = stage.Controller(
            new GP_Game_393ChallengeController
            {
                qaroUIObject = stage.Cast.Host.Owner,
                OpportunityJumps = [.. scripts.Skip(1).Select(script => script.Jumps)],
                quietCorrections = [.. scripts[2].Corrections.Select(correction => correction.Start)],
                extraFade = stage.Each(round => new OppOptions_GP_Game_393Fade(
                    PicturesOf(round.Options[1..Pizzas]),
                    PicturesOf(round.Options[Pizzas..^1])
                )),
                pleasingSound = Sounds.Ding,
                labelling = labelling,
            }
        );
        stage.Intro.After.Signal(game.SwitchMouthResolver);

        // The rounds are timed differently. The first has its landings written as steps, the
        // second gives the controller the prompt starts of its later stages through two time
        // fields, and the quiet third jumps to its ending when all answers are right.
        var (shown, told, quiet) = (
            stage.Rounds[0],
            stage.Rounds[1].Data.challangeData,
            stage.Rounds[2].Data.challangeData
        );
        Lands(scripts[0].Done[1].Before, shown.Options[0]);
        Lands(shown.Correct.Before, shown.Options[^1]);
        (told.challangeAutoCompleteTime, told.challengeSpecialAnimTime) = (
            scripts[1].Prompts[1].Start,
            scripts[1].Prompts[2].Start
        );
        quiet.challengeSpecialAnimTime = stage.Rounds[2].Correct.Start;
        // Offer ties the options' drops to Corrections[0], whatever the stage. This sends playback
        // on to the correction of the current stage; at StageCount 0 neither condition holds and
        // the first correction plays.
        foreach (var later in (int[])[1, 2])
            scripts[1].Corrections[0].Before.GoTo(scripts[1].Corrections[later], when: () => game.StageCount == later);
        stage
            .Rounds[2]
            .Question.After.Say(
                new(
                    "Then bake it, and find its number. You can do it!",
                    "Luego hornéala y ponle su número. ¡Tú puedes!"
                )
            );
        stage
            .Every(round => round.Correct.After)
            .Sound(Sounds.Bell)
            .Effect(Fx.Poof, Mouth + Vector2.UnitY * 3.5f)
            .Wait(0.6);
        // Lines up the finished pizzas for the goodbye at x = -2.15, 0 and 2.15. The number card
        // is a child of its pizza, so it is hidden and enters along with it.
        foreach (var round in stage.Rounds)
        {
            var (tomatoes, place) = ((int)round.Lesson.Right[0].Value, new Vector2(2.15f * (round.Index - 1), -2.32f));
            var baked = stage.Prop(Pizza(tomatoes), place, size: 1.65f);
            stage.Prop(
                Cards.Blank(Hue.Green).With(tomatoes),
                place - 0.84f * Vector2.UnitY,
                size: 0.62f,
                baked,
                order: 2
            );
            stage.Ending.Before.Enters(baked.Hidden());
        }
    }

    private static SpriteRenderer[] PicturesOf(List<StagedOption> options) =>
        [.. options.Select(option => option.Object.Picture())];

    /// <summary>
    /// Swaps the dragged option for the larger copy that Offer hid at the target, so the thing
    /// seems to settle there.
    /// </summary>
    private static void Lands(Steps steps, StagedOption option) =>
        steps.Hide(option.Object).Show(option.Record.targetObjData[0].spriteObject!);

    /// <summary>The right pizza is the first option, and the right label the last.</summary>
    private static StageScript Dress(Stage stage, StagedRound round, SceneObject labelling)
    {
        stage.Board(170, 170, Nail, parent: labelling, order: -8);
        var right = round.Lesson.Right[0];
        var wanted = Counted((int)right.Value, Pictures.Tomato);
        var script = new StageScript(
            stage,
            round,
            [new($"Tap the pizza with {wanted.English}.", $"Toca la pizza que tiene {wanted.Spanish}."), Bake, Label]
        );
        // The oven is only a backdrop picture, so this object without a picture serves as the drop
        // zone. Its collider takes no pointer, so it does not catch touches itself.
        var mouth = new SceneObject("Oven mouth", round.Group) { Position = Mouth }
            .Add(new BoxCollider { Size = new Vector2(2.8f), TakesPointer = false })
            .Owner;
        var sign = stage.DropZone(Nail, size: 1.6f, parent: labelling);
        // Index runs before the sort, so a pizza keeps its shuffled place while the right one is
        // offered first. If the right one is drawn at place 2, it becomes option 0 but stands at x
        // = 2.15.
        foreach (var (place, choice) in round.Mixed(Pizzas).Index().OrderBy(entry => entry.Item != right))
            Offer(
                choice,
                Pizza((int)choice.Value),
                PizzaSize,
                new Vector2(2.15f * (place - 1), -2.4f),
                mouth,
                round.Group
            );
        // The same trick the other way round: false sorts before true, so the right label is
        // offered last. Places 0 to 3 stand at x = -2.4, -0.8, 0.8 and 2.4.
        foreach (var (place, choice) in round.Mixed(Labels).Index().OrderBy(entry => entry.Item == right))
            Offer(
                choice,
                Cards.Blank(Hue.Green).With((int)choice.Value),
                LabelSize,
                new Vector2(1.6f * (place - 1.5f), -2.6f),
                sign,
                labelling
            );

        var (pizza, label, otherPizza) = (round.Options[0].Object, round.Options[^1].Object, round.Options[1].Object);
        // Each stage pairs the right move with a wrong one to show. The closing list names the
        // right option by stage: the same pizza for the tap and the first drag, then the last
        // option.
        script.Plays(
            stage,
            [
                new(Move.Tap(pizza), Move.Tap(otherPizza)),
                new(Move.Drag(pizza, mouth), Move.Drag(otherPizza, mouth)),
                new(Move.Drag(label, sign), Move.Drag(round.Options[^2].Object, sign)),
            ],
            [0, 0, round.Options.Count - 1]
        );
        return script;

        void Offer(Choice choice, Sprite picture, float size, Vector2 at, SceneObject target, SceneObject parent)
        {
            var thing = stage.Prop(picture, at, size, parent).AsOption(new GP_Game_393InteractionManager());
            // The name matters: the controller and the interaction manager find the tick by this
            // part name to show it or hide it.
            stage
                .Prop(Controls.Tick, at + new Vector2(0.35f * size), parent: thing, order: 1)
                .Named(nameof(OptionPart.Mark))
                .Hidden();
            // The count is read before this option is added, so only the first offer, the right
            // pizza, is marked right. The right label is known by its last place instead.
            var option = round.Offer(thing, choice, isRight: round.Options.Count == 0);
            option.DropsOn(
                [target],
                target,
                stage.Prop(picture, target.Position, size * 1.1f, round.Group).Hidden(),
                script.Corrections[0]
            );
            // Options remain on show after an answer check until the controller retires them one
            // by one.
            option.Data.shouldStayVisible = true;
        }
    }

    private static Sprite Pizza(int tomatoes) =>
        Composed.Painted(
            $"pizza with {tomatoes} tomatoes",
            200,
            200,
            canvas =>
            {
                var s = new Sketch(canvas);
                s.Bold(Disc(0, 0, 96), 0xE0A050, 6);
                s.Flat(Disc(0, 0, 84), 0xFFE9A0);
                canvas.DrawFitted(Groups.Of(Pictures.Tomato, tomatoes, roomFor: 9), Composed.Around(0, 0, 128, 128));
            }
        );
}
