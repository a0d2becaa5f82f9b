namespace Tembra.Games.Kit;

/// <summary>Writes what every game's script shares: intro, demonstration, the child's first turn and ending.</summary>
/// <param name="demonstrated">How many rounds the game plays by itself before the child's first.</param>
internal sealed class Storyboard(Stage stage, int demonstrated)
{
    /// <summary>The options are activated a moment into each question, and can be revealed only after that.</summary>
    private const double RevealTime = 0.15;
    private const double ExitTime = 0.35;

    /// <summary>
    /// Some games hold still for a moment as soon as a piece has landed, and would cut the first word in two.
    /// </summary>
    private const double LandingTime = 0.1;
    private const double PanelTime = 1.5;

    /// <summary>For what was learned to stand there before all cheer.</summary>
    private const double StandingTime = 0.4;

    /// <summary>Between the friends' jump, that of all others with the confetti, and the first word.</summary>
    private const double CheeringTime = 0.25;

    /// <summary>Some games bring their things, or open their options, a moment into the round.</summary>
    private const double ArrivalTime = 0.6;

    private const float LongThought = 8;
    private const float LongWork = 16;

    private Cast Cast => stage.Cast;
    private Speaker Opener => Cast.HasGuest ? Speaker.Friend : Speaker.Narrator;

    public void Write()
    {
        WriteOpening();
        foreach (var round in stage.Rounds)
            WriteRound(round);
        foreach (var round in stage.Rounds.Take(demonstrated))
            WriteDemonstration(round);
        if (demonstrated == 0 && stage.Rules.isFirstOppTutorial && stage.Rounds[0].Turns is [var first, ..])
            stage.Rules.tutorialHandObject ??= DemoHand.Repeating(first.Right);
        WriteEnding();

        GiveTimeToThink();
        stage.Rules.guidedPracticeHasCompulsoryInactivity |= demonstrated == 0;
        stage.Key.FirstTurn = demonstrated + 1;
        foreach (var round in stage.Rounds)
            stage.Key.Questions.TryAdd(round.Number, round.Question.Speech.Words);
    }

    /// <summary>Counting, and making several moves, takes a child longer than choosing does.</summary>
    private void GiveTimeToThink()
    {
        var (rules, usual) = (stage.Rules, new GameData());
        if (!stage.Rounds.Any(round => round.Turns.Count > 1 || round.Lesson.Quantities.Count > 0))
            return;
        if (rules.firstPromptDuration == usual.firstPromptDuration)
            rules.firstPromptDuration = LongThought;
        if (rules.maxDurationForChallenge == usual.maxDurationForChallenge)
            rules.maxDurationForChallenge = LongWork;
    }

    private void WriteOpening()
    {
        if (stage.Rules.IsCheckUp)
            WriteCheckUpPanel();
        var intro = stage.Intro;
        intro.Lead.Wait(ArrivalTime);
        if (HasOrderOfItsOwn(intro))
        {
            stage.Opening.Then(intro);
            if (!stage.RunsOwnLoop)
                intro.DefaultEnd = () => stage.Game.IntroFinished;
        }
        else
            TellAmongThings(intro);

        intro.Lead.Gesture(Cast.Opener, Gestures.Wave);
        if (intro.Speech.IsEmpty)
            intro.Speech.Say(Patter.Opening(stage.Scene.Story, stage.Scene.Lesson.Invitation), Opener);
        stage.Key.Story = intro.Speech.Words;
        if (Cast.HasGuest)
            intro
                .Tail.Signal(Cast.GuestLeaves, "the guest leaves")
                .Sound(Sounds.Whoosh)
                .Signal(() => HandVoiceTo(Cast.Host.Mouth), "the host speaks");
    }

    /// <summary>A check-up first tells the grown-up what it is.</summary>
    private void WriteCheckUpPanel()
    {
        var panel = Fixtures.SkillCheckUpPanel().Owner;
        stage.Play.Opacity = 0;
        stage
            .Opening.Lead.Wait(ArrivalTime)
            .Say(Patter.CheckUp, Opener)
            .Wait(PanelTime)
            .Signal(panel.Add(new CardReading()).Begin, "let the card be read")
            .Fade(panel, 0, ExitTime)
            .Wait(ExitTime)
            .Hide(panel)
            .Fade(stage.Play, 1, ExitTime);
    }

    /// <summary>Such an intro waits for the child, leads elsewhere, or shows what round 1 would clear away.</summary>
    private bool HasOrderOfItsOwn(Section intro) =>
        stage.RunsOwnLoop || stage.Key.Intro.Count > 0 || intro is not { End: null, RunsOnInto: null };

    /// <summary>Round 1 opens first. It stops once for the story, and then asks its question.</summary>
    private void TellAmongThings(Section intro)
    {
        stage.Opening.DefaultEnd = () => stage.Game.IntroFinished;
        stage.Script.At(stage.Rounds[0].Data.challangeData.challangeStartTime).Aside.Tell(intro);

        var speakers = stage.Rig.Root;
        var (wasOpen, mouth) = (false, (SpriteResolver?)null);
        intro.Lead.Signal(TakeTheStage);
        intro.Tail.Signal(GiveItBack);

        // What the child does meanwhile is no answer yet.
        void TakeTheStage()
        {
            wasOpen = StaticGameValues.CanClickGameOptions;
            stage.Game.CloseOptions();
            mouth = speakers.Require<CharacterAnimator>().mouthSprites;
            HandVoiceTo(Cast.Opener.Mouth);
        }

        void GiveItBack()
        {
            if (wasOpen)
                stage.Game.AcceptOptionInput();
            HandVoiceTo(mouth);
            stage.Game.challengeStartTime = GameLog.Now;
        }
    }

    private void WriteRound(StagedRound round)
    {
        round.Question.Lead.Wait(RevealTime);
        if (stage.RevealOptions is { } reveal)
            round.Question.Lead.Signal(reveal, reveal.Method.Name);
        NameOptions(round);
        AskForWhatIsMissing(round);
        ShowAnswer(round);
        PresentAnswer(round);
        if (stage.Rules.isSpecialAnimAfterChallenge)
            round.ClosesAfterSpecial();
        if (round.Number == demonstrated + 1)
        {
            round.Question.Cue.Say(demonstrated > 0 && stage.AnnouncesTurn ? Patter.YourTurn : Line.Empty);
            // The question itself is the last thing that the child hears, unless the game is played in a way of its
            // own.
            var how = stage.HowToPlay ?? Line.Empty;
            var isUsual = how == Patter.TapIt || how == Patter.DragIt;
            (isUsual ? round.Question.Cue : round.Question.Speech).Say(how);
            // Nobody has gone away who was only shown how it is done.
            if (demonstrated > 0)
                round.Question.Tail.Signal(() => GameController.CallOnInactivityStartDelegate(true), "watch the child");
        }

        if (stage.Rules.isPromptSameAsQustion)
            round.Data.challangeData.challangePromptTime = round.Question.Start;
        if (round.Options.Count(option => option.IsRight) > 1 && !stage.Rules.IsCheckUp)
        {
            var partly = round.Section("part of the answer", game => game.PartFinished);
            partly.Lead.Wait(LandingTime);
            // Whoever knows the rest need not wait for this.
            partly.Speech.Signal(stage.Game.AcceptOptionInput).Say(Patter.KeepGoing);
            round.Correct.Lead.GoTo(
                partly,
                when: () => !stage.Game.HasAllCorrectAnswers && round.Number > demonstrated
            );
        }
        // The child's own figure and the host are glad at once, and so is whoever was found. All others first see that.
        if (!stage.Rules.IsCheckUp)
            foreach (var found in round.Options.Where(one => one.IsRight && Alive.IsLiving(one.Choice.Picture)))
                round.Correct.Lead.Play(found.Object, Motions.Pulse);
        round
            .Correct.Lead.Signal(Applaud, "the host is glad")
            .Signal(() => Cast.Host.Animator.After(AnswerFlight.Time, Alive.Rejoice), "all are glad");
    }

    /// <summary>
    /// A child who has begun is reminded of what is left to do. A scene's own reminders come first, since the first one
    /// that fits is heard.
    /// </summary>
    private void AskForWhatIsMissing(StagedRound round)
    {
        if (stage.Rules.IsCheckUp || stage.RunsOwnLoop || round.Turns.Count < 2)
            return;
        var (progress, button) = (round.Progress, round.GreenButton);
        round.Question.Tail.Signal(progress.Begin);
        if (button is not null)
            round.PromptsInstead(Patter.PressGreen, () => progress.IsFull);
        var moves = round.Turns.Count(turn => turn.Right.Thing != button?.Thing);
        var stillToDo = round.StillToDo ?? (_ => UsuallyStillToDo(round));
        foreach (var next in Enumerable.Range(0, moves).GroupBy(stillToDo))
            if (!next.Key.IsEmpty)
                round.PromptsInstead(next.Key, () => progress.Done > 0 && next.Contains(progress.Next));
        if (button is not null)
            round.NamesLast(button);
    }

    private static Line UsuallyStillToDo(StagedRound round) =>
        round.Lesson.IsInOrder ? Patter.WhatIsNext
        : PicksSeveral(round) ? Patter.MoreToFind
        : Line.Empty;

    /// <summary>The child taps several answers from among others.</summary>
    private static bool PicksSeveral(StagedRound round) =>
        round.Options.Count(option => option.IsRight) > 1
        && round.Turns.Count < round.Options.Count
        && round.Turns.TrueForAll(turn => turn.Right.Way is null);

    /// <summary>
    /// A round that is given up first shows what is missing of its answer, and keeps it beside the question until it
    /// has been explained. A scene that says this in its own words, or ends it in its own way, shows it in its own way
    /// too.
    /// </summary>
    private void ShowAnswer(StagedRound round)
    {
        if (stage.Rules.IsCheckUp || stage.RunsOwnLoop)
            return;
        var skip = round.Skip;
        if (!skip.Speech.WasCleared)
        {
            var help = round.Section("help");
            help.Speech.Say(Patter.Together);
            if (!round.ShowsOwnAnswer)
                help.Speech.Signal(stage.Game.LeadToAnswer).Wait(LandingTime);
            skip.Lead.Tell(help, when: () => !stage.Game.WasAllThere || round.LastTap is not null);
        }
        if (skip is { End: null, RunsOnInto: null })
            skip.Tail.Settle().Signal(stage.Game.ClearAnswer).Wait(ChallengeController.AnswerOutTime);
    }

    /// <summary>What a game does with a right answer may take it out of sight, but not while it is explained.</summary>
    private void PresentAnswer(StagedRound round)
    {
        if (stage.Rules.IsCheckUp || stage.RunsOwnLoop)
            return;
        round.Correct.Before.Signal(stage.Game.PresentAnswer);
        round.Correct.After.BeginWith(new Steps().Signal(stage.Game.ReleaseAnswer));
    }

    /// <summary>
    /// Where the answer hangs on what the pictures are called, the host first points at each and says its word, so that
    /// the question itself is the last thing that the child hears.
    /// </summary>
    private static void NameOptions(StagedRound round)
    {
        var names = new Steps();
        foreach (var option in round.Options)
            if (option.Choice.Name is { } name)
                names.Play(option.Object, Motions.Pulse).Say(name);
        round.Question.Speech.BeginWith(names);
        round.Prompt.Speech.BeginWith(names);
    }

    /// <summary>The question runs on into its right answer, for a game that does not jump there by itself.</summary>
    private void WriteDemonstration(StagedRound round)
    {
        round.Question.Cue.Say(Patter.WatchMe);
        foreach (var turn in round.Turns)
            round.Question.Tail.Demonstrate(turn.Right);
        round.Question.RunsOnInto ??= round.Correct;
        if (!round.Correct.Speech.WasCleared)
            round.Correct.Speech.Reword(round.Lesson.Explanation);
    }

    private void WriteEnding()
    {
        var ending = stage.Ending;
        ClearStage(ending.Lead);
        if (Cast.HasGuest)
            ending
                .Lead.Signal(Cast.GuestLands, "the guest lands")
                .Signal(() => HandVoiceTo(Cast.Guest.Mouth), "the guest speaks")
                // Nothing else moves until she is there.
                .Wait(Cast.Landing.Duration - Steps.ClearingTime);
        ending.Cue.Signal(() => BareSupports.Clear(stage, ExitTime), "clear what held the answers");
        // An ending that begins with words of its own tells them to children who have been cheered.
        (ending.Before.Words.IsEmpty ? ending.Cue : ending.Lead)
            .Settle()
            .Wait(StandingTime)
            .Sound(Sounds.Fanfare)
            .Gesture(Cast.Host, Gestures.Cheer)
            .Signal(Cast.Rise)
            .Signal(() => stage.Course.Celebrate())
            .Wait(CheeringTime)
            .Signal(Alive.Rejoice)
            .Signal(() => Comings.Rejoice(stage.Reunions), "the rows are glad")
            .Signal(() => Comings.RejoiceAgain(stage), "those of the story are glad")
            .Signal(() => Fx.ConfettiRain.PlayAt(Camera.Main.Owner.Position + new Vector2(0, 5)), "confetti")
            .Wait(CheeringTime);
        if (ending.Speech.IsEmpty)
            ending.Speech.Say(Patter.WellDone(stage.Scene.Number) + stage.Scene.Farewell, Opener);
        ending.End ??= stage.Director!.EndGameAnimFinished;
        stage.Rules.endGameStartTimeOnTimeline = (stage.Encore ?? ending).Start;
        if (stage.Key.Ending.Count > 0 && !stage.RunsOwnLoop)
            WatchOverEnding(ending);
    }

    /// <summary>What the game has led up to, such as a finished sandcastle, is still there when it ends.</summary>
    private void ClearStage(Steps steps)
    {
        if (stage.KeptForEnding == Kept.Nothing)
        {
            steps.Signal(ClearPlay, "clear the stage");
            return;
        }
        if (stage.KeptForEnding is not (Kept.Question or Kept.LastRound))
            steps
                .Fade(stage.Rounds[^1].Group, 0, Steps.ClearingTime)
                .Signal(
                    () => stage.Play.Child(SubjectStaging.SharedBoard)?.FadeTo(0, Steps.ClearingTime),
                    "clear the question"
                );
        if (stage.KeptForEnding is not (Kept.Answers or Kept.LastRound))
            steps.Signal(
                () => (stage.Course as ChallengeController)?.FadeAllOptions(Steps.ClearingTime),
                "clear the answers"
            );
    }

    /// <summary>A hill or a cave belongs to the place, and stays there with the backdrop.</summary>
    private void ClearPlay()
    {
        var place = stage.Scene.Setting.Place;
        foreach (var land in stage.Play.Children.Where(thing => Footing.IsLand(thing, place)).ToArray())
            land.Parent = stage.Backdrop;
        stage.Play.FadeTo(0, Steps.ClearingTime);
    }

    /// <summary>
    /// A child who does not do what the ending waits for is asked again, and then the game ends all the same.
    /// </summary>
    private void WatchOverEnding(Section ending)
    {
        var (reminder, farewell) = (stage.Script.Section("reminder in the ending"), stage.Farewell ?? ending);
        if (stage.Encore is { } encore)
            reminder.Speech.SayAgain(encore.Before).SayAgain(encore.Speech);
        reminder.Speech.SayAgain((stage.Encore ?? ending).After);
        if (stage.Encore is null && stage.Farewell is null)
        {
            farewell = stage.Script.Section("end without the child");
            farewell.End = stage.Director!.EndGameAnimFinished;
        }
        var watch = stage.Rig.Root.Add(
            new EndingWatch { reminderTime = reminder.Start, farewellTime = farewell.Start }
        );
        reminder.End = watch.WaitAgain;
        if (HandInButton.Among(stage.Key.Ending, stage.GreenPictures) is not { } button)
            return;
        var press = stage.Script.Section("press green in the ending");
        press.Speech.Say(Patter.PressGreen);
        press.End = watch.WaitAgain;
        reminder.Tail.GoTo(press, when: () => !reminder.NamesButton && button.IsLit);
    }

    /// <summary>In a check-up the host would seem to say that the answer was right.</summary>
    private void Applaud()
    {
        if (!stage.Rules.IsCheckUp)
            CharacterAnimator.RequestGesture(Gestures.Clap);
    }

    private void HandVoiceTo(SpriteResolver? mouth) =>
        stage.Rig.Root.Require<CharacterAnimator>().ChangeMouthSprite(mouth);
}
