/*
 * Stages one set of six things that is used again in every round, with a lamp whose beam is the
 * only drop target. Adapted replaces the lesson's rounds with those of Experiments. Build creates
 * the things, the beam and the controller, and then Offer registers the same objects with each
 * round. The controller moves them back and changes the beam's picture, using indexes that match
 * the table's order.
 */
namespace Tembra.Games.Challenge.Game585;

/// <summary>At night, the child holds things up to a flashlight, and sees what each does to its light.</summary>
public sealed class Game585Scene() : ChallengeScene(585, Setting.NightSky.Without("cabin"), new LightAndDark(level: 2))
{
    private const float ThingSize = 1.35f;

    private static readonly Vector2 Spot = new(0.85f, 0.6f);
    private static readonly Vector2 Lamp = new(4.85f, Spot.Y);

    public override Sprite Icon => Pictures.Flashlight;
    protected override Line Story => new("What can we do with a flashlight?", "¿Qué podemos hacer con una linterna?");

    protected override Round Adapted(Round round, int challenge) => Experiments.For(challenge);

    protected override void Build(Stage stage)
    {
        stage.Prop(LightArt.Screen, Spot - new Vector2(5, 0), order: -9);
        stage.Prop(LightArt.Post, Lamp, order: -9);
        stage.Prop(LightArt.Flashlight, Lamp, order: -3);
        // All of the beam takes what is held into it.
        var target = stage.DropZone(Spot, size: 2.1f).Reaching(new(6.3f, 2.1f));
        // One waiting place per thing, in table order. The controller gets the same array, to send
        // things back to where they began.
        Vector2[] places = [.. Layout.Row(-3, width: 9.3f).Places(Experiments.Things.Count, 0)];
        SceneObject[] things =
        [
            .. Experiments.Things.Zip(
                places,
                (entry, at) =>
                    stage.Prop(entry.Thing.Picture, at, ThingSize).AsOption(new Game_585_InteractionManager())
            ),
        ];
        stage.Prop(stage.Furniture.Tray(850, 150), new Vector2(0, -3), order: -8);
        stage.EndsWith(Kept.Answers);
        stage.Ending.Before.Fade(target, 0);
        // The second flashlight is drawn at ThingSize, so dividing the picture's own width by that
        // gives the scale that restores it: a width of 2.7 would give 2.
        stage.Controller(
            new Game_585_ChallengeController
            {
                lightSprites = [.. Experiments.Things.Select(entry => entry.Light)],
                options = places,
                secondLightScale = LightArt.Flashlight.Size.X / ThingSize,
                flashLight1 = stage.Prop(LightArt.Plain, Spot, order: -6),
                flashLight2 = stage.Prop(LightArt.SecondBeam, Spot, order: -6).Hidden(),
            }
        );
        // What was held up in the last round is still on its way back when the next one begins.
        stage.Keyboard = new StageKeyboard(new() { FollowsThings = true });
        foreach (var round in stage.Rounds)
            Offer(round, things, target);

        var (rules, effects) = (stage.Rules, stage.Effects);
        rules.gameType = GameCategory.DragDrop;
        stage.NeedsOneAnswer();
        // Fading is off for wrong, right and skipped options, since the same objects must be there
        // for the next round.
        effects.shouldWrongAnswerFade = effects.shouldAllOptionsFadeInSkip = false;
        effects.shouldWrongOptionsFadesAfterCorrectAnswer = effects.shouldCorrectOptionsFadesBeforeChallengeEnds =
            false;
        stage.HowToPlay = new Line("Drag it into the light.", "Arrastra tu respuesta a la luz.");
    }

    private static void Offer(StagedRound round, SceneObject[] things, SceneObject target)
    {
        var triedAlready = round.Correction(new Line("We have tried that one already.", "Eso ya lo probamos."));
        foreach (var (thing, (choice, _)) in things.Zip(Experiments.Things))
        {
            // Offered in table order, so an option's index is also the index of its light and its
            // waiting place.
            var option = round.Offer(thing, choice, round.Lesson.Right.Contains(choice));
            // A right option gets the "tried already" line as its correction, for when the
            // controller has since marked it as not correct.
            option.DropsOn([target], target, placed: null, option.IsRight ? triedAlready : option.Feedback);
        }
        // The choice's value is its position in the table, and so finds the object to drag.
        Move Try(Choice choice) => Move.Drag(things[(int)choice.Value], target);
        round.Turns.Add(new Turn(Try(round.Lesson.Right[0]), Try(round.Lesson.Wrong[0])));
        foreach (var found in round.Options.Where(option => option.IsRight))
        {
            var another = round.Section("question that recalls what was found", game => game.QuestionFinished);
            another.Speech.Say(found.Choice.Naming + round.Lesson.Question);
            // Decided when the question is about to play. The jump happens only if this option has
            // lost its correct mark, so the child hears what was found before the question is
            // asked.
            round.Question.Before.GoTo(another, when: () => !found.Data.isCorrect);
        }
    }
}
