/*
 * Matches times to alarm clocks while animals gather in the loft beside a rooster. The controller
 * is attached but not kept, since no step in the timeline calls it. A right answer runs a fixed
 * sequence in which the avatar cheers and the rooster hops and crows, and the stage then earns one
 * animal from Sleepers for that round. Shelf, rooster and animals share the Loft height, so they
 * must move together.
 */
namespace Tembra.Games.Challenge.Game544;

/// <summary>
/// In the barn, the child finds the alarm clock for each time. The rooster crows, and one more animal wakes.
/// </summary>
public sealed class Game544Scene() : ChallengeScene(544, Setting.Barn, new FindTheClock(level: 1))
{
    private const float Loft = 1.3f;

    /// <summary>
    /// In the order of waking, one for each round. A round beyond the fifth would index past the
    /// end.
    /// </summary>
    private static readonly (Thing Animal, float Size)[] Sleepers =
    [
        (Pictures.Hen, 1.5f),
        (Pictures.Chick, 0.8f),
        (Pictures.Duck, 1.4f),
        (Pictures.Cat, 1.6f),
        (Pictures.Rabbit, 1.4f),
    ];

    public override Sprite Icon => Pictures.Rooster;
    protected override Line Story =>
        new("The rooster needs to know when to crow!", "¡El gallo necesita saber a qué hora cantar!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game_544_Challenge_Controller());
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameShapes.AlarmClock,
                Size = new(3, 3.3f),
                Layout = Layout.Table(-2.6f),
            }
        );
        stage.Reunites(round => round.Answer, level: -2.6f, size: 1.9f);
        stage.Shelf(800, new Vector2(0, Loft), order: -9);
        var rooster = stage.Standing(Pictures.Rooster, new Vector2(3.8f, Loft), size: 2.1f);
        // The avatar's cheer is queued here because the controller's Celebrate only turns the
        // avatar to the front.
        stage
            .Every(round => round.Correct.Before)
            .Gesture(stage.Cast.AvatarFront.Require<Rig>(), Gestures.Cheer)
            .Play(rooster, Motions.Hop)
            .Sound(Sounds.Crow)
            .Wait(1.2);
        stage.Earns(
            round =>
            {
                var (animal, size) = Sleepers[round.Index];
                // Places run from right to left, away from the rooster at 3.8, and are 2, 0.5, -1,
                // -2.5 and -4 for the five rounds.
                return stage.Standing(animal, new Vector2(2 - 1.5f * round.Index, Loft), size);
            },
            Sounds.Pop
        );
    }
}
