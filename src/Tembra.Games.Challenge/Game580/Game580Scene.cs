/*
 * Sets up a rhyming game on a pond and joins the shared stage parts to a small controller.
 * SharedSubjects supplies the cloud and the pictures, which the controller swaps at the start of
 * each challenge. Rounds that offer a duck are turned down, because ducks are the reward. The
 * local function Swim adds them, once during the build and again for each round that is earned.
 */
using Tembra.Games.Sets.Partners;

namespace Tembra.Games.Challenge.Game580;

/// <summary>A cloud shows a picture. The child finds its rhyme in a bubble, and one more duck swims out.</summary>
public sealed class Game580Scene() : ChallengeScene(580, Setting.Pond, new Rhymes(level: 3))
{
    public override Sprite Icon => Pictures.Duck;
    protected override Line Story =>
        new("The ducks come out when they hear a rhyme!", "¡Los patos salen cuando oyen una rima!");

    /// <summary>Ducks swim below the answers, so no duck is offered.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Duck);

    protected override void Build(Stage stage)
    {
        var (cloud, pictures) = stage.SharedSubjects(
            new()
            {
                On = Holders.Cloud,
                Area = new(new(-3, 1.6f), new(3, 4.4f)),
                Motion = Motions.Drift(0.4f),
            }
        )[0];
        stage.Controller(new Game_580_ChallengeController { cloud = cloud, cloudSprite = pictures });
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameShapes.Bubble,
                Layout = Layout.Arc(0.3f, rise: -0.5f),
                Motion = Motions.Bob,
            }
        );
        Swim(place: 0);
        stage.Earns(round => Swim(round.Number), Sounds.Quack);

        // Each place is 1.4 further right, and odd places are 0.4 higher: place 0 is at (-3.5,
        // -2.8), place 1 at (-2.1, -2.4) and place 2 at (-0.7, -2.8).
        SceneObject Swim(int place) =>
            stage
                .Prop(
                    SeaArt.Swimming(Pictures.Duck),
                    new Vector2(1.4f * place - 3.5f, place % 2 * 0.4f - 2.8f),
                    size: 1.1f
                )
                .Animated(Motions.Bob);
        stage.ExhibitsPartners(
            round => round.Partners(FrameShapes.Bubble(Hue.At(round.Index))),
            upper: 2.9f,
            lower: 1.3f
        );
    }
}
