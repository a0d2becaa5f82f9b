namespace Tembra.Games.Challenge.Game420;

/// <summary>Shares the talking out: the host asks, and a friend on a perch tells what has been found out.</summary>
internal sealed class TwoHosts
{
    private readonly Stage stage;
    private readonly Rig friend = Character.Sovi.Create();

    public TwoHosts(Stage stage)
    {
        this.stage = stage;
        stage.Rig.LipSync = new Game_420_CharacterAnimator_ForMultipleHost();
        (friend.Owner.Position, friend.Owner.Scale) = (new Vector2(5.65f, 0.4f), new Vector2(0.65f));
        friend.Owner.Add(new HostController());
        stage.Perch(friend.Owner.Position).Reparent(stage.Backdrop);
        HandVoiceTo(friend, stage.Intro.After).Say(new Line("And I will help!", "¡Y yo voy a ayudar!"), Speaker.Friend);
    }

    /// <summary>Gives a section to the friend.</summary>
    public void Explain(Section section, Line line) =>
        HandVoiceTo(friend, section.Speech.Clear()).Say(line, Speaker.Friend);

    /// <summary>
    /// Gives the host every other section, whichever it interrupts. Call it once the options are staged.
    /// </summary>
    public void Finish()
    {
        var others = stage.Rounds.SelectMany(round =>
            round
                .Options.Where(option => !option.IsRight)
                .Select(option => option.Feedback)
                .Concat([round.Question, round.Prompt, round.Skip])
        );
        foreach (var section in others.Append(stage.Ending))
            HandVoiceTo(stage.Cast.Host, section.Before);
    }

    private Steps HandVoiceTo(Rig speaker, Steps steps) =>
        steps.Signal(() => stage.Rig.LipSync.ChangeMouthSprite(speaker.Mouth), "change the speaker");
}
