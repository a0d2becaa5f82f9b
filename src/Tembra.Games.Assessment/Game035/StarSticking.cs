namespace Tembra.Games.Assessment.Game035;

/// <summary>
/// The child pulls stars to their circles. Each is tied to a centre, and its parent shows it hanging at rest.
/// </summary>
public sealed class StarSticking : CraftStep
{
    private const double StringFadeTime = 0.3;

    public required SpriteRenderer[] starCircles;
    public required ParticleEmitter opp5Sparkle;

    // By star.
    public required LineRenderer[] strings;
    public required SceneObject[] centersOfRadei;

    /// <summary>What goes when the star is placed.</summary>
    public required SceneObject[] objToDisable;

    /// <summary>How far a star can be pulled from its centre.</summary>
    public required float radius;

    public override bool AnswersEveryDrop => false;

    public void Opp5FadeinOptions()
    {
        foreach (var circle in starCircles)
            FadeInSprite(circle.Owner);
        foreach (var line in strings)
            FadeInMaterial(line, StringFadeTime);
    }

    public override void PickUp(int option)
    {
        Game.ansId = option;
        ShowPulled(option, true);
    }

    public override void PutBack(int option) => ShowPulled(option, false);

    public override Vector2 Constrain(int option, Vector2 position)
    {
        var centre = centersOfRadei[option].Position;
        var pull = position - centre;
        return pull.Length() > radius ? centre + Vector2.Normalize(pull) * radius : position;
    }

    public override void FollowHand()
    {
        if (strings.ElementAtOrDefault(Game.ansId) is { IsLive: true } line)
            line.SetPoint(line.Points.Count - 1, Game.OptionObject(Game.ansId).Position);
    }

    public override void TakeRight(Answer answer)
    {
        opp5Sparkle.PlayAt(answer.Target!.spriteObject!.Position);
        Cut(answer.Index);
    }

    public override void ShowSolution()
    {
        foreach (var (index, option) in Game.Options.Index())
        {
            Cut(index);
            option.targetObjData[index].spriteObject?.Active = true;
        }
    }

    private void Cut(int star) => strings[star].Owner.Active = objToDisable[star].Active = false;

    private void ShowPulled(int star, bool isPulled) =>
        (Game.OptionObject(star).Parent!.Picture().Enabled, strings[star].Owner.Active) = (!isPulled, isPulled);
}
