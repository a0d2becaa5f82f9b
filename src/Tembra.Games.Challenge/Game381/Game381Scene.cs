/*
 * Build places one graph per round, the crates with the answers, and the tractor with the farmer,
 * and leaves the answering to Game_381_ChallengeControllerOverride. The tractor's drive and the
 * sunflowers share FirstPlace and Leg, which keeps the flowers on its track. The controller is
 * made before the loop at the end because each round's failed prompt ends by calling it.
 */
namespace Tembra.Games.Challenge.Game381;

/// <summary>
/// In the field, the child reads the farmer's picture graphs, and a sunflower grows wherever the tractor has been.
/// </summary>
public sealed class Game381Scene() : ChallengeScene(381, Setting.Field, new PictureGraphs(level: 3))
{
    private const float Furrow = -1.4f;
    private const float Leg = 1.5f;
    private const float FirstPlace = 4.4f;

    public override Sprite Icon => Pictures.Sunflower;

    protected override Line Story =>
        new("The farmer has counted everything!", "¡El granjero ya contó todas sus cosas!");

    protected override void Build(Stage stage)
    {
        SceneObject[] graphs =
        [
            .. stage
                .Subjects(new() { Area = new(new(-4.4f, 0.1f), new(4.4f, 3.5f)), OnLine = true })
                .Select(shown => shown[0].Owner),
        ];
        var game = stage.Controller(new Game_381_ChallengeControllerOverride());
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
        stage.Options(
            new()
            {
                On = Holders.Crate,
                Size = new(2.1f),
                Layout = Layout.Ground(y: -3.8f),
            }
        );
        stage.EndsWith(Kept.Question);
        stage.Reunites(stage.Found(), level: -3.8f, step: 1.75f, size: 1.6f);
        var tractor = stage.Standing(Pictures.Tractor, new Vector2(FirstPlace, Furrow), size: 1.7f);
        stage.Standing(Actor.Farmer.Portrait, new Vector2(-4.5f, Furrow), size: 1.7f);
        // Five legs of 1.5 from 4.4 end at -3.1, just short of the farmer at -4.5.
        stage.Travels(tractor, new Vector2(FirstPlace - 5 * Leg, Furrow), Sounds.Engine);
        // Flowers stand one leg apart from the start: index 0 at 4.4, index 2 at 1.4.
        stage.Earns(
            round =>
                stage.Standing(
                    Pictures.Sunflower,
                    new Vector2(FirstPlace - round.Index * Leg, Furrow),
                    size: 1,
                    order: -2
                ),
            Sounds.Pop
        );

        foreach (var round in stage.Rounds)
        {
            // Replaces the spoken prompt with a pulse of this round's graph, and waits it out so
            // that the pause comes after the movement.
            round.FailedPrompt.Speech.Clear().Play(graphs[round.Index], Motions.Pulse).Wait(Motions.Pulse.Duration);
            round.FailedPrompt.End = game.PauseTimeline;
        }
    }
}
