namespace Tembra.Games.Challenge.Shared;

/// <summary>What stands with the options of a game whose rounds share them.</summary>
internal static class Companions
{
    /// <summary>Hangs a picture in each option's holder, as the child of that index.</summary>
    public static SceneObject[] WithEachOption(
        this Stage stage,
        int sibling,
        Func<StagedOption, Sprite> look,
        int order
    ) =>
        [
            .. stage
                .Rounds[0]
                .Options.Select(option =>
                {
                    var holder = option.Object.Parent!;
                    var companion = stage.Prop(look(option), holder.Position, parent: holder, order: order);
                    companion.SiblingIndex = sibling;
                    return companion;
                }),
        ];

    /// <summary>Keeps a round's options off the stage until these steps bring them on.</summary>
    public static Steps BringsOptionsOn(this Steps steps, StagedRound round)
    {
        var holders = round.Options.ConvertAll(option => option.Object.Parent!);
        round.Prepare(() => holders.ForEach(holder => holder.Active = false));
        holders.ForEach(holder => steps.Show(holder).Trigger(holder, Motions.PopIn.Name));
        return steps;
    }

    /// <summary>A section that plays before the round's question, and then waits for the child.</summary>
    public static Section OpensWith(this StagedRound round, Line task)
    {
        var opening = round.Section("first step", game => game.QuestionFinished);
        opening.Speech.Wait(0.3).Say(task);
        round.Data.challangeData.challangeStartTime = opening.Start;
        return opening;
    }
}
