namespace Tembra.Games.Mechanics;

/// <summary>For rounds in which the child does something before the question is asked.</summary>
public static class OpeningSteps
{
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
