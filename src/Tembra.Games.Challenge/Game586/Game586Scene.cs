/*
 * Sets up a letter-matching stage and ties its timeline to a Game_586_ChallengeController. The
 * controller comes first, because its methods serve as the reveal of the options and as the signal
 * after each correct answer. The octopus and the two chests are laid out last, and the final
 * round's solved step swaps one chest for the other.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Partners;

namespace Tembra.Games.Challenge.Game586;

/// <summary>
/// Under the sea, the child finds the partner letter in a shoal of five, and the octopus crawls to its treasure.
/// </summary>
public sealed class Game586Scene() : ChallengeScene(586, Setting.UnderWater, new UpperAndLowerCase(level: 3))
{
    private static readonly Vector2 Hoard = new(4, -3.8f);

    private static readonly Sprite ClosedChest = Drawn.Sprite(
        "closed chest in the sea",
        s => s.ClosedChest(0, 0, 176, 76, Paints.Bark.Light(0.15f))
    );

    public override Sprite Icon => Pictures.Octopus;
    protected override Line Story =>
        new("Letter partners lead the octopus to a treasure!", "¡Las parejas de letras llevan al pulpo a un tesoro!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_586_ChallengeController());
        stage.RevealOptions = game.FadeInAllOptions;
        stage.Subjects(
            new()
            {
                On = Holders.Bubble,
                Area = Bounds.Around(new Vector2(0, 2.6f), new Vector2(3)),
                Motion = Motions.Bob,
            }
        );
        stage.Options(
            new()
            {
                Count = 5,
                OnHue = Holders.Fish,
                Size = new(2.9f, 2.1f),
                Layout = Layout.At(new(-4, 2.2f), new(-3.4f, -0.4f), new(0, -0.6f), new(3.4f, -0.4f), new(4, 2.2f)),
                Motion = Motions.Bob,
            }
        );
        stage.ExhibitsPartners(
            round => Groups.Line(Holders.Bubble.With(round.Lesson.Shown[0]), round.Answer),
            upper: 3,
            lower: 1.1f
        );
        // Both chests stand at Hoard, with the golden one hidden, so that hiding one and showing
        // the other looks like a chest being opened.
        var chest = stage.Prop(ClosedChest, Hoard).OnShadow();
        var treasure = stage.Prop(Chests.OfGold, Hoard).Hidden();
        var octopus = stage.Standing(Pictures.Octopus, new Vector2(-4.2f, -3.8f), size: 1.8f).Animated(Motions.Breathe);
        // The journey ends 2.1 units left of the chest, at x 1.9, so the octopus does not cover
        // it.
        stage.Travels(octopus, Hoard - 2.1f * Vector2.UnitX, Sounds.Bubbles, hop: 0.4f);
        // The wait equals the controller's FadeOutTime of 0.5, so the fade is over before the
        // timeline goes on.
        stage.Every(round => round.Correct.After).Signal(game.FadeOutCorrectAnswer).Wait(0.5);
        stage
            .Rounds[^1]
            .Solved.After.Hide(chest)
            .Show(treasure)
            .Play(treasure, Motions.Wobble)
            .Effect(Fx.StarBurst, treasure)
            .Sound(Sounds.Coin)
            .Wait(1);
    }
}
