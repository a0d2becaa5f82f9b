namespace Tembra.Games.Assessment.Game035;

/// <summary>
/// The child lays each piece of string on its line, where it becomes a bow. Option i belongs on its target i.
/// </summary>
public sealed class StringTying : CraftStep
{
    public required ParticleEmitter opp4Sparkle;

    // The two loops of the bow at each target.
    public required SpriteRenderer[] opp3LeftStrings;
    public required SpriteRenderer[] opp3RightStrings;

    public override bool FliesToTarget => true;

    public override void TakeRight(Answer answer)
    {
        opp4Sparkle.PlayAt(answer.Target!.targetObject!.Position);
        FadeOutSprite(answer.Target.targetObject);
    }

    public override void ShowSolution()
    {
        foreach (var (index, option) in Game.Options.Index())
        {
            FadeOutSprite(option.interactionObject);
            if (option.targetObjData[index].spriteObject is not { Active: false } bow)
                continue;
            bow.Active = true;
            foreach (var loop in (SpriteRenderer[])[opp3LeftStrings[index], opp3RightStrings[index]])
            {
                loop.Alpha = 0;
                FadeInSprite(loop.Owner);
            }
        }
    }
}
