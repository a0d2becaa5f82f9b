/*
 * Places four animals in an arc below a fairy and ties her to the answers: a right one sets off
 * the controller's sparkles, makes her spin and adds a star beside her. Adapted sends right and
 * wrong choices alike through Sized, so an animal has the same size in either role. Orbit gives
 * each round's star a place of its own.
 */
namespace Tembra.Games.Challenge.Game1106;

/// <summary>In the magical forest, the child finds who makes each sound, and the fairy's wand sparkles.</summary>
public sealed class Game1106Scene() : ChallengeScene(1106, Setting.MagicalForest, new AnimalSounds(level: 3))
{
    /// <summary>
    /// Portrait, sparkles and gathered stars are all placed from this point.
    /// </summary>
    private static readonly Vector2 Fairy = new(0, 2.3f);

    protected override Line Story =>
        new("The fairy hears animals all around her!", "¡El hada oye animales por todas partes!");

    /// <summary>A chick is smaller than a rooster, and that is smaller than a sheep.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Right = [.. round.Right.Select(Sized)],
            Wrong = [.. round.Wrong.Select(Sized)],
        };

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        var fairy = stage.Prop(Actor.Fairy.Portrait, Fairy, size: 2.8f).Animated(Motions.Bob, Motions.Spin);
        var game = stage.Controller(new ChallengeController_106_2A { sparkles = Fx.StarBurst.At(Fairy) });
        stage.Options(
            new()
            {
                Count = 4,
                IsBare = true,
                Size = new(2.1f),
                Layout = Layout.Arc(-2.6f, rise: -0.8f) with { Anchor = 0 },
                Motion = Motions.Breathe,
            }
        );
        // The spin is triggered by its name, which is why the portrait is given that motion above.
        stage.Every(round => round.Correct.Before).Signal(game.PlaySparkles).Trigger(fairy, Motions.Spin.Name);
        stage.Gathers(
            round => stage.Prop(Controls.GoldStar, Fairy + Orbit(round), size: 0.7f).Animated(Motions.Bob),
            Sounds.Magic
        );
        stage.Reunites(round => round.Right.Choice.Picture, level: -3.5f, step: 2, size: 1.9f, isToScale: true);
    }

    /// <summary>
    /// Pictures that are not named here keep a factor of 1, so a new small animal would stand as
    /// large as the sheep until it is added.
    /// </summary>
    private static Choice Sized(Choice choice) =>
        choice with
        {
            Picture = Mounting.Resized(
                choice.Picture,
                choice.Value == Pictures.Chick || choice.Value == Pictures.Frog ? 0.65f
                    : choice.Value == Pictures.Rooster || choice.Value == Pictures.Owl || choice.Value == Pictures.Duck
                        ? 0.8f
                    : 1
            ),
        };

    /// <summary>
    /// Rounds alternate left and right, and every second round moves 1.2 further out. Index 0 gives
    /// (-2.2, 0.4), index 1 gives (2.2, 0.4), index 2 gives (-3.4, -0.7) and index 4 gives (-4.6,
    /// 0.4).
    /// </summary>
    private static Vector2 Orbit(StagedRound round) =>
        new((round.Index % 2 == 0 ? -1 : 1) * (2.2f + round.Index / 2 * 1.2f), 0.4f - round.Index / 2 % 2 * 1.1f);
}
