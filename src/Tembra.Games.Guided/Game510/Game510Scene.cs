/*
 * Shows one picture in a cloud above a row of flowers with letters, and sends a bee to the right
 * flower. Cloud and bee are each made once for all rounds, so the controller gets the cloud's
 * picture at the start and the bee has to fly back after each answer. The bee's flight comes
 * before the solved step, the letters fade after the correct one, and the return follows at the
 * end.
 */
namespace Tembra.Games.Guided.Game510;

/// <summary>In the meadow, letters grow on flowers, and a bee visits the one with which the picture starts.</summary>
public sealed class Game510Scene() : GuidedScene(510, Setting.Meadow, new FirstLetter(level: 2))
{
    private const double FlightTime = 0.8;
    private static readonly Vector2 BeePlace = new(3.4f, 2.2f);

    public override Sprite Icon => Pictures.Bee;

    protected override Line Story =>
        new("This bee is looking for letters in the flowers!", "¡Esta abeja busca letras en las flores!");

    protected override void Build(Stage stage)
    {
        // Single throws unless there is exactly one shared subject, which is what the controller's
        // one topImage relies on.
        var (top, _) = stage
            .SharedSubjects(new() { On = Holders.Cloud, Area = Bounds.Around(new Vector2(0, 2.4f), new Vector2(4, 3)) })
            .Single();
        var game = stage.Controller(new Override_GP_Game_510_ChallengeController { topImage = top.Owner });
        Fixtures.SharedRewards();
        stage.Options(
            new()
            {
                OnHue = Holders.Flower,
                Size = new(2.9f, 3.6f),
                Layout = Layout.Ground(-3.7f),
                Motion = Motions.Sway,
            }
        );
        // Flowers and clouds share a step of 2, so each picture ends up above its letter.
        stage.Reunites(stage.Each(round => round.Answer), level: -3.7f, size: 2.5f, step: 2);
        stage.Exhibits(stage.Each(round => Holders.Cloud.With(round.Lesson.Shown[0])), new Vector2(0, 0.3f), step: 2);
        // All letters dim alike, so that the right one is not the first to go.
        stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;

        var bee = stage.Prop(Pictures.Bee, BeePlace, size: 1.2f, order: 30).Animated(Motions.Bob);
        foreach (var round in stage.Rounds)
        {
            // Half the answer's height plus 0.3 puts the bee just above the letter: for one 1.2
            // high, that is 0.9 over its center. Home is used as the flowers sway.
            var blossom = round.Right.Home + Vector2.UnitY * (round.Answer.Size.Y / 2 + 0.3f);
            round.Solved.Before.Sound(Sounds.Bee).Move(bee, blossom, FlightTime, hop: 0.6f);
            round.Correct.After.Signal(game.FadeOptionImage);
            // Back to the starting place, so that the next flight begins there too and not at the
            // last flower.
            round.Solved.After.Move(bee, BeePlace, FlightTime);
        }
    }
}
