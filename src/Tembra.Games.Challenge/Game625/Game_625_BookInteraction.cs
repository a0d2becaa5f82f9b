namespace Tembra.Games.Challenge.Game625;

/// <summary>
/// The book, which can be tapped whenever an answer can. Who does so as the host tells her to is read to when he has
/// finished.
/// </summary>
public sealed class Game_625_BookInteraction : Tappable
{
    /// <summary>In seconds.</summary>
    private const double LastWords = 4;

    public required Override_Game_625_ChallengeController game_625_ChallengeController;

    private double tappedEarlyAt = double.NegativeInfinity;

    public override bool IsOpen => StaticGameValues.CanClickGameOptions;

    protected override void Act() => game_625_ChallengeController.AfterBookInteraction();

    protected override void OnRelease()
    {
        if (!IsOpen && Pointer.IsTap)
            tappedEarlyAt = Clock.Time;
    }

    protected override void OnUpdate()
    {
        if (Pointer.WentDown && Pointer.LastTarget != Owner)
            tappedEarlyAt = double.NegativeInfinity;
        if (!IsOpen || Clock.Time - tappedEarlyAt > LastWords)
            return;
        tappedEarlyAt = double.NegativeInfinity;
        Tap();
    }
}

public sealed class Override_Game_625_KeyboardAccessibilityManager()
    : StageKeyboard(new() { SkipsExtrasWhileBlocked = true });
