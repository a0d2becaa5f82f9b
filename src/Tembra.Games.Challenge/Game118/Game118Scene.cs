/*
 * Stages the counting rounds, with the answers on bubbles, and then a finale of bubbles to pop.
 * When the finale opens, its timeline signals StartEndGame, which pauses that same timeline. Taps
 * on the bubbles then go to PopBubble, and the last pop, or the end of the longest wait, lets the
 * timeline run on to clear the field and show the shoal.
 */
using Tembra.Games.Sets.Underwater;

namespace Tembra.Games.Challenge.Game118;

/// <summary>
/// Under water, the child tells how many fish there are with one more or less, and at the end pops bubbles.
/// </summary>
public sealed class Game118Scene()
    : ChallengeScene(118, Setting.UnderWater, new OneMoreOneLess(level: 2, Pictures.Fish))
{
    private const int BubblesPerRow = 5;

    protected override Line Story => new("The fish are coming and going!", "¡Los peces vienen y van!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new ChallengeController());
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Bubble,
                Size = new(2.1f),
                Layout = Layout.Arc(y: -2.3f, rise: -0.45f),
                Motion = Motions.Bob,
            }
        );
        stage.Reunites(
            stage.Found().Select(answer => answer.Resting(Posture.Floats)),
            level: -3.4f,
            step: 1.95f,
            size: 1.7f
        );
        stage.SwimsInShoals(perRow: 4);

        // A dolphin would be counted with the fish.
        var octopus = stage.Prop(Pictures.Octopus, new Vector2(5.4f, 2.3f), size: 2).Animated(Motions.Bob);
        stage
            .Every(round => round.Correct.Before)
            .Play(octopus, Motions.Spin)
            .Effect(Fx.Bubbles, octopus)
            .Sound(Sounds.Bubbles);

        var shoal = new SceneObject("Shoal that comes back", stage.Play).Hidden();
        foreach (var place in Layout.Grid(4, new(new(-4.2f, 0.6f), new(3.4f, 3.4f))).Places(7, 0))
            stage.Prop(Pictures.Fish, place, size: 1.5f, shoal).Animated(Motions.Bob);
        var field = new SceneObject("Bubbles", stage.Play);
        // The manager's totalBubbles decides both how many bubbles are laid out below and how many
        // pops end the wait, so the two agree.
        var finale = stage.Rig.Root.Add(
            new Game_118_EndGameBubbleManager { bubblePopClip = Sounds.Pop, bubbleParticleEffect = Fx.Pop.Create() }
        );
        var opening = stage.Finale(field, new("Pop all the bubbles!", "¡Revienta todas las burbujas!"));
        // StartEndGame pauses the timeline, so the steps after it are reached only once it plays
        // again.
        opening.After.Signal(finale.StartEndGame).Wait(0.3).Fade(field, 0).Wait(0.4).Hide(field).Show(shoal);
        opening.Then(stage.Ending);

        foreach (
            var (index, place) in Layout
                .Grid(BubblesPerRow, new(new(-5.2f, -3), new(4.2f, 3)))
                .Places(finale.totalBubbles, 0)
                .Index()
        )
        {
            // Neighbouring columns are shifted by one unit: index 7 gives 7 % 5 = 2, 2 % 2 = 0 and
            // so -0.5, while index 8 gives 0.5.
            var bubble = stage
                .Prop(
                    FrameShapes.Bubble(Hue.At(index)),
                    place + Vector2.UnitY * (index % BubblesPerRow % 2 - 0.5f),
                    size: 1.6f,
                    field
                )
                .Animated(Motions.Bob);
            // PopBubble plays the pop itself, so the tap gets no sound of its own.
            bubble.OnTap(() => finale.PopBubble(bubble), () => finale.endGameStarted).Sound = null;
            // The wait can run out with bubbles left, so the turn also needs the field active and
            // the timeline paused.
            stage.Key.Ending.Add(
                new Turn(Move.Tap(bubble))
                {
                    When = () =>
                        finale.endGameStarted && field.Active && stage.Game.timeLineControllerInstance.isTimelinePaused,
                }
            );
        }
    }
}
