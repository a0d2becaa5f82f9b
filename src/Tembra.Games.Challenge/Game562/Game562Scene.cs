/*
 * Lays out the pails, a castle that grows with the right answers and a crab that dances for them.
 * The controller supplies the fading of the right pail; the rest of the feedback is written on the
 * timeline here. In the ending, crab and castle change places before the found numbers gather.
 */
namespace Tembra.Games.Challenge.Game562;

/// <summary>
/// On the beach, the child tells a number at a glance, and each right pail makes the crab's castle bigger.
/// </summary>
public sealed class Game562Scene() : ChallengeScene(562, Setting.Beach.Without("sandcastle"), new QuickLook(level: 3))
{
    private const float Huge = 1.7f;
    private const double HugeTime = 0.7;

    public override Sprite Icon => Pictures.Sandcastle;
    protected override Line Story => new("Let's build a huge sandcastle!", "¡Hagamos un castillo de arena enorme!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_Game_562_ChallengeController());
        stage.Subjects(new() { Area = new(new(-4.4f, 0.5f), new(1.8f, 3.6f)) });
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Pail,
                Layout = Layout.Ground(-3.85f),
            }
        );
        var castle = stage.Standing(Pictures.Sandcastle, new Vector2(3.9f, -1.3f), size: 3.2f, order: -12);
        // The castle starts at 0.45 of its size, which leaves room for it to grow during the
        // rounds.
        stage.Grows(castle, Sounds.Rustle, from: 0.45f);
        stage.TakesAnswers(castle);
        var crab = stage.Standing(Pictures.Crab, new Vector2(1.7f, -1.35f), size: 1);
        stage.Every(round => round.Correct.Before).Play(crab, Motions.SideToSide);
        // The moves and the scaling run side by side over the same 0.7 seconds, and the single
        // wait at the end holds the ending until they are done.
        stage
            .Ending.Before.Move(crab, new Vector2(4, -1.5f), HugeTime)
            .Move(castle, new Vector2(0, -1.5f), HugeTime)
            .Scale(castle, Huge, HugeTime)
            .Wait(HugeTime);
        // The right pail fades only after its praise, and the wait gives the fade time to be seen
        // before the next step.
        stage.Every(round => round.Correct.After).Signal(game.FadeOutCorrectAns).Wait(0.4);
        stage.Reunites(stage.Found(), level: -3.8f, step: 2, size: 1.9f);
    }
}
