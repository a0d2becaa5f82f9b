namespace Tembra.App.Framework.Stars;

/// <summary>The child's picture and three stars: how far it is to the next reward.</summary>
public sealed class StarSet : Component
{
    private const float CentreStageScale = 2.1f;
    private const double MoveTime = 0.6;
    private const float CheerScale = 1.5f;
    private const double CheerTime = 0.5;

    private static readonly Vector2 CentreStage = new(0, -2.9f);

    /// <summary>The slots, in order.</summary>
    public required SpriteRenderer[] gameStarContainer;

    public required Sprite goldenStarTexture;

    public int WonCount => gameStarContainer.Count(slot => slot.Sprite == goldenStarTexture);

    public void ShowWon(int slot) => gameStarContainer.ElementAtOrDefault(slot)?.Sprite = goldenStarTexture;

    /// <summary>Comes out of its corner, in front of the night sky, to receive a star.</summary>
    public void TakeCentreStage()
    {
        Get<SortingGroup>()?.Order = StarView.CentreStageOrder;
        Owner.Position = CentreStage;
        Owner.Scale = Vector2.Zero;
        Owner.ScaleTo(CentreStageScale, MoveTime).Ease(Ease.OutBack);
    }

    public void Cheer(int slot)
    {
        var star = gameStarContainer[slot].Owner;
        var rest = star.Scale;
        star.Scale = rest * CheerScale;
        star.ScaleTo(rest, CheerTime).Ease(Ease.OutBack);
        star.GetInChildren<ParticleEmitter>()?.Play();
    }
}
