/*
 * Sets up a game of two plates, where the child taps the one with more fish or, if they are equal,
 * both. Every round offers the same two plate objects with new fish. In an equal round neither
 * plate is right by itself: the double answer handler counts the taps and submits the option that
 * stands for both. Build makes the plates before the controller and the handler, which hold on to
 * them, and serves each round before it scripts the turns.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game152;

/// <summary>
/// On the beach, a hungry seal wants the plate with more fish, and both plates when they hold the same. Once it has
/// eaten, it plays with a ball.
/// </summary>
public sealed class Game152Scene() : GuidedScene(152, Setting.Beach, new MoreOrTheSame(level: 2, Pictures.Fish))
{
    private const float PlateSize = 3.7f;
    private const float Blanket = -2.3f;

    private static readonly Sprite Bar = Drawn.Sprite(
        "bar of an equals sign",
        s => s.Bold(Box(-48, -12, 96, 24, 10), Paints.Cobalt, 3)
    );

    public override Sprite Icon => Pictures.Seal;
    protected override Line Story => new("The seal is very hungry!", "¡La foca tiene mucha hambre!");

    protected override void Build(Stage stage)
    {
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
        stage.HowToPlay = Patter.TapIt;
        stage.Prop(Pictures.Rock, new Vector2(0, 0.1f), size: 3, order: -6);
        var seal = stage.Prop(Pictures.Seal, new Vector2(0, 1.8f), size: 2.6f, order: -5).Animated(Motions.Breathe);
        var meal = new Delivery(stage);
        SceneObject[] plates = [Plate(stage, -2.9f), Plate(stage, 2.9f)];
        var equals = new SceneObject("Equals sign", stage.Play).Hidden();
        // Two bars, 0.25 above and below the plates' height, that are shown and hidden through
        // their parent.
        SceneObject[] bars =
        [
            stage.Prop(Bar, new Vector2(0, Blanket + 0.25f), parent: equals),
            stage.Prop(Bar, new Vector2(0, Blanket - 0.25f), parent: equals),
        ];
        var game = stage.Controller(
            new GP_Game_152Audit_ChallengeController
            {
                leftObj = plates[0],
                rightObj = plates[1],
                birdOption = meal.Load,
            }
        );
        var handler = stage.Rig.Root.Add(
            new GP_Game_152_DoubleAnswerHandler { answerHolder = new(plates[0], plates[1]) }
        );
        stage.Intro.After.Signal(game.SwitchMouthResolver);

        foreach (var round in stage.Rounds)
        {
            // Comes first, because round.Right and the option numbers used below depend on what is
            // offered here.
            Serve(round, plates);
            if (!IsSame(round))
            {
                // The expected tap is the fuller plate, and the mistake is the other one.
                round.Turns.Add(
                    new Turn(Move.Tap(round.Right.Object), Move.Tap(plates.First(plate => plate != round.Right.Object)))
                );
                continue;
            }
            // The plates are options 0 and 1, so the bars become 2 and 3. Only the last is right,
            // which makes it the handler's BothOption; offering them in another order would break
            // that. Their fading lists are empty, since the equals sign is shown as a whole.
            foreach (var (place, bar) in bars.Index())
                round.Offer(bar, round.Lesson.Right[0], isRight: place == 1).Data.overrideFadingSprites = [];
            // One turn for each plate, as the answer is complete only with the second tap.
            round.Turns.AddRange(plates.Select(plate => new Turn(Move.Tap(plate))));
            // From here a tap counts as half an answer. It starts after the question and has to be
            // ended below, or the next round's taps would count as halves too.
            round.Question.After.Signal(handler.StartOpportunity);
            round.Correct.Before.Show(equals).Play(seal, Motions.Hop).Sound(Sounds.Clap);
            round.Correct.After.Signal(handler.EndOpportunity).Hide(equals);
        }
        // Equal rounds are left out, as they have their own celebration above.
        meal.Feeds(seal, game.DeactivateCorrectOption, Sounds.Munch, stage.Rounds.Where(round => !IsSame(round)));

        foreach (var plate in plates)
        {
            // A dish for the ending that belongs to no round, so it stays when the rounds' frames
            // change, until its fish is eaten.
            var dish = stage.Prop(Holders.Plate.Sprite.Resting(Posture.Lies), plate.Position, PlateSize, order: -4);
            var fish = stage.Prop(Pictures.Fish, plate.Position, size: 1, order: 30).Hidden();
            stage
                .Ending.Before.Show(fish)
                .Move(fish, seal.Position, 0.7, hop: 1)
                .Wait(0.7)
                .Hide(fish)
                .Sound(Sounds.Munch)
                .Play(seal, Motions.Hop)
                .Fade(dish, 0);
        }
        var ball = stage.Prop(Pictures.Ball, new Vector2(-0.55f, 3.25f), size: 0.9f, seal).Hidden();
        stage.Ending.Before.Enters(ball);
        // Each amount appears once, from small to large: right answers of 5, 3 and 5 fish leave
        // the plates 3 and 5.
        stage.Reunites(
            stage
                .Rounds.Select(round => round.Lesson.Right[0])
                .DistinctBy(fish => fish.Value)
                .OrderBy(fish => (int)fish.Value)
                .Select(fish => Holders.Plate.With(fish.Picture)),
            level: -3.7f,
            step: 2.3f,
            size: 2.2f
        );
    }

    private static bool IsSame(StagedRound round) => round.Lesson.Quantities[0] == round.Lesson.Quantities[1];

    /// <summary>Shows the fish itself. It has a mark, and a plate for each round.</summary>
    private static SceneObject Plate(Stage stage, float x)
    {
        var at = new Vector2(x, Blanket);
        var plate = stage.Prop(Holders.Plate, at, PlateSize).AsOption(new GP_Game_152_InteractionManagerOverride());
        stage
            .Prop(
                Marks.Star(plate.Picture().LocalBounds.Size with { X = 0 }),
                at + 0.2f * Vector2.UnitY,
                parent: plate,
                order: 2
            )
            .Named(nameof(OptionPart.Mark))
            .Hidden();
        // One dish for each round, hidden until the controller shows the one with the current
        // number. Serve relies on finding them.
        foreach (var round in stage.Rounds)
            stage
                .Prop(Holders.Plate.Sprite.Resting(Posture.Lies), at, PlateSize, plate, order: -1)
                .OnShadow(-2)
                .ForRound(round.Number)
                .Hidden();
        return plate.Hidden();
    }

    private static void Serve(StagedRound round, SceneObject[] plates)
    {
        // The right-hand plate holds more in round 2, the left-hand one in the others.
        var fuller = round.Number == 2 ? 1 : 0;
        foreach (var (side, plate) in plates.Index())
        {
            // Equal rounds put the same picture on both plates.
            var fish = side == fuller || IsSame(round) ? round.Lesson.Right[0] : round.Lesson.Wrong[0];
            // An equal round marks neither plate as right; its right option is added afterwards.
            var option = round.Offer(plate, fish, isRight: side == fuller && !IsSame(round));
            option.Data.optionSprite = Mounting.Resized(fish.Picture, 0.85f);
            // The fish fade together with this round's dish, so that no empty plate is left
            // behind.
            option.Data.overrideFadingSprites = [plate, plate.InRound(round.Number)!];
        }
    }
}
