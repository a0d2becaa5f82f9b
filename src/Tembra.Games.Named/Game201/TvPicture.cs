namespace Tembra.Games.Named.Game201;

/// <summary>A picture on the screen. Once found it keeps its mark, and cannot be found a second time.</summary>
public sealed class TvPicture : InteractionManager
{
    protected override void SubmitTap()
    {
        if (Option is { IsCorrect: true })
        {
            Owner.Part(OptionPart.Mark).Active = true;
            Owner.Play(Motions.Squash);
            Owner.Require<Collider>().Enabled = false;
        }
        base.SubmitTap();
    }
}
