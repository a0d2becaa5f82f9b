namespace Tembra.Games.Challenge.Game420;

/// <summary>A child who shows what is right, but has no card, is asked again at once.</summary>
internal sealed class LeadsToCards(IGameCourse game, Func<bool> isPointedAt) : Component
{
    protected override void OnUpdate()
    {
        if (Pointer.WentUp && game.AwaitsAnswer && isPointedAt())
            game.AskAgain();
    }
}
