/*
 * Declares the options and the one optional link, and turns a parsed line into the LaunchOptions
 * that go to the callback. The constructor sets up the parser and its checks. Execute then parses,
 * throws on the first mistake, and otherwise lets the library run either the callback or its own
 * action, such as help.
 */
using System.CommandLine;
using Tembra.Engine.Net;

namespace Tembra.Desktop;

/// <summary>Reads the program's arguments, and reports a mistake in one line.</summary>
internal sealed class CommandLine : RootCommand
{
    public CommandLine(Action<LaunchOptions> run)
        : base("Tembra: learning games for children of three to six.")
    {
        var fullscreen = new Option<bool>("--fullscreen") { Description = "Fill the whole display." };
        var data = new Option<string>("--data")
        {
            Description = "Keep accounts, progress and downloads in this folder.",
            HelpName = "DIR",
            DefaultValueFactory = _ => UsualDataFolder,
        };
        var scene = new Option<string>("--scene")
        {
            Description = "Open this scene or game at once.",
            HelpName = "NAME",
        };
        var server = new Option<string>("--server")
        {
            Description = "Use this backend in place of the local one.",
            HelpName = "URL",
        };
        server.Validators.Add(given =>
        {
            if (given.Tokens is [{ Value: var text }] && !WebAddress.TryParse(text, out _))
                given.AddError($"'{text}' is not an http or https address.");
        });
        var verbose = new Option<bool>("--verbose") { Description = "Print what the application does." };
        var link = new Argument<string?>("LINK") { Description = "A sign-in link.", Arity = ArgumentArity.ZeroOrOne };
        // A mistyped option such as --fulscreen ends up here as the argument. It is no absolute
        // URI, so it gets the wording of an unknown argument. A path such as /tmp/a may parse as a
        // file URI, which is refused too.
        link.Validators.Add(given =>
        {
            if (
                given.Tokens is [{ Value: var text }]
                && !(Uri.TryCreate(text, UriKind.Absolute, out var uri) && !uri.IsFile)
            )
                given.AddError($"Unrecognized command or argument '{text}'.");
        });

        Add(fullscreen);
        Add(data);
        Add(scene);
        Add(server);
        Add(verbose);
        Add(link);
        // Data has a default, so GetRequiredValue finds a value even when --data is left out. The
        // values go by position, and scene, link and server are neighbouring strings, so their
        // order matters.
        SetAction(line =>
            run(
                new(
                    line.GetValue(fullscreen),
                    line.GetRequiredValue(data),
                    line.GetValue(scene),
                    line.GetValue(link),
                    line.GetValue(server),
                    line.GetValue(verbose)
                )
            )
        );
    }

    /// <summary>
    /// Without DoNotVerify a folder that does not exist yet would come back as an empty string, and
    /// the result would be a relative path.
    /// </summary>
    private static string UsualDataFolder =>
        Path.Combine(
            Environment.GetFolderPath(
                Environment.SpecialFolder.LocalApplicationData,
                Environment.SpecialFolderOption.DoNotVerify
            ),
            "Tembra"
        );

    public int Execute(string[] args)
    {
        var line = Parse(args);
        if (line.Errors is [var mistake, ..])
            throw new CommandLineException($"{mistake.Message} Try --help.");
        // With the library's handler off, an exception from the callback reaches the caller of
        // Execute.
        return line.Invoke(new InvocationConfiguration { EnableDefaultExceptionHandler = false });
    }
}
