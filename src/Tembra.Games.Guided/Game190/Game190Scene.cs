/*
 * Sets up a listening game with balloons in which each right animal takes a seat on a row of hay.
 * Build gives the controller one sparkle per round, places the hay, and gathers the singers at the
 * same seats. Seat and SizeOf keep hay and animals lined up.
 */
using Tembra.Games.Sets.Choirs;

namespace Tembra.Games.Guided.Game190;

/// <summary>On the farm, the child finds who makes each sound, and that animal joins the choir.</summary>
public sealed class Game190Scene() : GuidedScene(190, Setting.Farm, new AnimalSounds(level: 1))
{
    protected override Line Story => new("The animals are starting a choir!", "¡Los animales van a formar un coro!");

    protected override Round Adapted(Round round, int challenge) => this.OffersNewSingers(round, challenge);

    protected override void Build(Stage stage)
    {
        // The controller picks its sparkle by ChallengeId - 1, so there must be one for each
        // round. The remainder starts the rewards over when there are more rounds than effects.
        stage.Controller(
            new GP_Game_190_ChallengeController
            {
                sparkle = stage.Each(round => Fx.Rewards[round.Index % Fx.Rewards.Count].Create()),
            }
        );
        stage.Options(
            new()
            {
                OnHue = Holders.Balloon,
                Size = new(3, 3.9f),
                Layout = Layout.Row(y: 1.9f),
                Motion = Motions.Bob,
            }
        );
        foreach (var round in stage.Rounds)
            stage.Standing(Pictures.Hay, Seat(round) - Vector2.UnitY, size: 1.7f);
        var choir = stage.Gathers(
            round =>
                stage.Standing(round.Right.Choice.Picture, Seat(round), SizeOf(round), order: 2).Animated(Motions.Sway),
            Sounds.Hop
        );
        // After the last right answer the singers hop one after another, 0.35 apart, in the order
        // they were gathered.
        foreach (var singer in choir)
            stage.Rounds[^1].Correct.After.Play(singer, Motions.Hop).Sound(Sounds.Ding).Wait(0.35);
    }

    private static float SizeOf(StagedRound round) =>
        round.Right.Choice.Value switch
        {
            Thing animal when animal == Pictures.Cow || animal == Pictures.Donkey => 2,
            Thing animal when animal == Pictures.Pig || animal == Pictures.Sheep => 1.7f,
            _ => 1.4f,
        };

    /// <summary>
    /// Seats are two units apart and centred for five rounds: index 0 sits at x -4, index 2 at 0
    /// and index 4 at 4.
    /// </summary>
    private static Vector2 Seat(StagedRound round) => new(2 * (round.Index - 2), -2.55f);
}
